/*
 * Answers ChooseProfileRequest; the inherited Status grants or refuses the choice.
 */
namespace com.stonecrow.vyr.messages;

public partial class ChooseProfileAnswer : ConfirmationMessage
{
    public override int Type => 1061;
}
