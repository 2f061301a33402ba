namespace com.stonecrow.vyr.messages.clan;

public partial class PremiumStarBonusRequest : Message
{
    public override int Type => 1273;

    public bool StarBonus { get; set; }
}
