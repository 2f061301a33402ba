using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Claims the victory over enemies who have given up, once the time for it has come.</summary>
public partial class AICommWinPVP : AIComm
{
    public override int Type => 5562;
    public override bool ToBeCalculated => false;

    public override short execute(Battle battle)
    {
        BattleAct.aiCommWinPVPActions(battle);
        return SUCCESS;
    }
}
