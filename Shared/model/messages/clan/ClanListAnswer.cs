using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanListAnswer : ConfirmationMessage
{
    public override int Type => 2032;

    public List<PublicClan> Clans { get; set; }
    public int Page { get; set; }
}
