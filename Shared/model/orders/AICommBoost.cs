namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBoost : AIComm
{
    public const sbyte COMMON_BOOST_VALID = 0;
    public const sbyte REDEPLOY_BOOST_VALID = 1;
    public const sbyte REDEPLOY_BOOST_INVALID = 2;

    public override int Type => 5503;

    public int BoostId { get; set; }
}
