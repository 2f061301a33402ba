using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallListAnswer : ConfirmationMessage
{
    public override int Type => 2034;

    public List<ClanIncomingCall> Calls { get; set; }
    public PublicClan Clan { get; set; }
}
