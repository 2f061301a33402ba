/*
 * Returns the clan description as a confirmation, under type 2030.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanDescriptionAnswer : ConfirmationMessage
{
    public override int Type => 2030;

    public string Description { get; set; }
}
