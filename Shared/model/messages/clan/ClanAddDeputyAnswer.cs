using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanAddDeputyAnswer : ConfirmationMessage
{
    public override int Type => 2020;

    public PublicProfile Profile { get; set; }
}
