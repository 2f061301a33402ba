/*
 * Grants the script's gold to the side of the command in a PvE battle, and does nothing in any
 * other.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandGold : GAICommand
{
    public override int EntityType => 1127;

    public int Gold { get; set; }

    /// <summary>Only missions give gold away.</summary>
    public override void execute(Battle battle)
    {
        if (battle.Pve)
        {
            SideAct.grantGold(battle, battle.Sides[SideId], Gold, false);
        }
    }
}
