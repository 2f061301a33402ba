/*
 * Sets the side's kill bonus to the script's value, replacing the earlier one instead of adding to
 * it.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandKillBonus : GAICommand
{
    public override int EntityType => 1180;

    public int KillBonus { get; set; }

    public override void execute(Battle battle) => battle.Sides[SideId].KillBonus = KillBonus;
}
