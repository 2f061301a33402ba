namespace com.stonecrow.vyr.messages.clan;

public partial class PremiumEnemyRequest : Message
{
    public override int Type => 1272;

    public bool ShowEnemy { get; set; }
}
