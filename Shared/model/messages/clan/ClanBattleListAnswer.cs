using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanBattleListAnswer : ConfirmationMessage
{
    public override int Type => 2047;

    public List<PublicBattleResults> Battles { get; set; }
    public int Page { get; set; }
}
