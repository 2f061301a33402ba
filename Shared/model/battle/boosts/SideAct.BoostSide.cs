/*
 * Switches the boosts that work on a whole side of a battle on and off. Activation writes the
 * effect into fields of the BattleSide or its RedeployInfo, and deactivation puts back the stored
 * usual value or zero. Income and energy are also recalculated at once, because other figures
 * derive from them. The redeploy boosts depend on order: an acceleration takes hold only on a
 * redeploy that is already active.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    /// <summary>
    /// Shortens the capture time by a percentage of the initial value, not of the current one, so
    /// repeated calls don't add up. With an initial 200 and an effect of 25 it becomes 200 * 75 /
    /// 100 = 150.
    /// </summary>
    public static void activateContainerCapture(Battle battle, BattleSide side, short effect) =>
        side.ContainerCaptureTime = (short)(side.ContainerCaptureTimeInit * (100 - effect) / 100);

    public static void deactivateContainerCapture(Battle battle, BattleSide side) =>
        side.ContainerCaptureTime = side.ContainerCaptureTimeInit;

    public static void activateBoostAntiaviaInc(Battle battle, BattleSide side, short effect) => side.BoostAntiaviaInc = effect;

    public static void deactivateBoostAntiaviaInc(Battle battle, BattleSide side) => side.BoostAntiaviaInc = 0;

    public static void activateBoostAviaDecr(Battle battle, BattleSide side, short effect) => side.BoostAviaDecr = effect;

    public static void deactivateBoostAviaDecr(Battle battle, BattleSide side) => side.BoostAviaDecr = 0;

    public static void activateBoostIncome(Battle battle, BattleSide side, short effect)
    {
        side.IncomeBoost = effect;
        setIncomeAndSupplyLimit(battle, side);
    }

    public static void deactivateBoostIncome(Battle battle, BattleSide side) => activateBoostIncome(battle, side, 0);

    public static void activateBoostEnergyGen(Battle battle, BattleSide side, short effect)
    {
        side.EnergySupplyBonus = effect;
        calcEnergySupply(battle, side);
        calcEnergyDemand(battle, side);
    }

    public static void deactivateBoostEnergyGen(Battle battle, BattleSide side) => activateBoostEnergyGen(battle, side, 0);

    public static void activateBoostXp(Battle battle, BattleSide side, short effect) => side.XpBoost = effect;

    public static void deactivateBoostXp(Battle battle, BattleSide side) => side.XpBoost = 0;

    /// <summary>Starts to rebuild the fallen headquarters, which goes on after the boost.</summary>
    public static void activateBoostRedeployHQ(Battle battle, BattleSide side, short effect)
    {
        // HqDestroyed must be set by now, as its Upg is read. The boost caps the level: a
        // headquarters that fell with Upg 4 gets 2 from an effect of 2.
        side.RedeployInfo.RedeployHq = new RedeployHQ
        {
            Active = true,
            BuOld = side.HqDestroyed,
            Level = (sbyte)Math.Min(side.HqDestroyed.Upg, effect),
            TickNextUpg = battle.GlobalTick,
        };
    }

    public static void activateBoostRedeploySupply(Battle battle, BattleSide side, short effect)
    {
        var redeploy = new RedeploySupply(side) { Active = true, Amount = effect };
        foreach (BuildingDestroyed destroyed in side.SupplyDestroyed)
        {
            // Counts only types that the new RedeploySupply already has as keys; other destroyed
            // buildings are passed over.
            if (redeploy.Types.TryGetValue(destroyed.BuType, out int count))
            {
                redeploy.Types[destroyed.BuType] = count + 1;
            }
        }

        side.RedeployInfo.RedeploySupply = redeploy;
    }

    public static void deactivateBoostRedeploySupply(Battle battle, BattleSide side)
    {
        RedeploySupply redeploy = side.RedeployInfo.RedeploySupply;
        redeploy.Active = false;
        // The redeploy ends for whichever side it is, but only the own side has counts and a
        // button to reset in the view.
        if (side != battle.OwnSide)
        {
            return;
        }

        battle.CommandAdd.addCommandBuildingRedeployAmountSet(0);
        foreach (BuildingType buType in redeploy.Types.Keys)
        {
            battle.CommandAdd.addCommandBuildingRedeployPrototypeCountSet(buType, 0);
        }

        battle.CommandAdd.addCommandSideButtonBuildBlink(side, false);
    }

    /// <summary>
    /// Speeds up one redeploy under way, and each only once. What comes with a supply redeploy belongs to it: without its
    /// acceleration it replaces nothing.
    /// </summary>
    public static void activateBoostRedeployAccelerate(Battle battle, BattleSide side, BoostType type, short effect)
    {
        RedeployInfo info = side.RedeployInfo;
        bool ofSupply = type.Act.Contains(BoostType.ACT_REDEPLOY_SUPPLY);
        // An Accelerate of 0 marks a redeploy not yet sped up. A boost that isn't for supply tries
        // the headquarters first and falls through to the supply redeploy if that one is idle or
        // already accelerated.
        if (!ofSupply && info.RedeployHq is { Active: true, Accelerate: 0 })
        {
            info.RedeployHq.Accelerate = effect;
        }
        else if (info.RedeploySupply is { Active: true, Accelerate: 0 })
        {
            info.RedeploySupply.Accelerate = effect;
        }
    }
}
