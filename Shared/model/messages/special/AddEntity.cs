/*
 * Commands that a whole entity be added, under an inherited entity name.
 */
namespace com.stonecrow.vyr.messages.special;

public partial class AddEntity : SpecialCommandMessage
{
    public override int Type => MessageTypes.ADD_AN_ENTITY;

    public Entity Entity { get; set; }
}
