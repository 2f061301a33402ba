using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeEmblemAnswer : ConfirmationMessage
{
    public override int Type => 2067;

    public int Cost { get; set; }
    public ClanEmblem Emblem { get; set; }
    public int IconId { get; set; }
}
