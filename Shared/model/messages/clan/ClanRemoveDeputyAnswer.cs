using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRemoveDeputyAnswer : ConfirmationMessage
{
    public override int Type => 2023;

    public PublicProfile Profile { get; set; }
}
