/*
 * Gives two commands a doCommandAdd that returns at once, leaving battle and timer unchanged.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkGround
{
    public void doCommandAdd(Battle battle) { }
}

public partial class GAICommandTimer
{
    public void doCommandAdd(Battle battle, BattleSide s, BattleTimer timer) { }
}
