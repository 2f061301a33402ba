using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRightsUpdateAnswer : ConfirmationMessage
{
    public override int Type => 2018;

    public ClanRights Rights { get; set; }
}
