using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarBonusNotification : OutgoingMessage
{
    public override int Type => 2304;

    public int Authority { get; set; }
    public int ClanCredits { get; set; }
    public int ClanRegions { get; set; }
    public int Credits { get; set; }
    public int CreditsCurrTurn { get; set; }
    public int Gold { get; set; }
    public int GoldCurrTurn { get; set; }
    public Fraction Owner { get; set; }
    public WorldWarTurn Previous { get; set; }
    public int ScoreConfederation { get; set; }
    public int ScoreResistance { get; set; }
    public bool ShowWindow { get; set; }
    public WorldWarTurn Turn { get; set; }
}
