/*
 * Runs the capture flags of a battle, from creation to the script jumps tied to them. processFlags
 * drives it: for each flag, processCapture looks for an alliance standing alone nearby and moves
 * CaptureProgress up, down or back to 0, and once it reaches CaptureTime captureFlag hands the
 * flag over. Ownership is held in several places, namely the flag, the flag list of its alliance
 * and the bonus counters of the sides, and captureFlag keeps them in step. Changes for the view go
 * out through battle.CommandAdd. Progress is reported only while Flag.Visible is set, which
 * processFlagsVisible maintains in a pass of its own.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Flags belong to the alliance that last held their place alone for long enough. All its sides get what they give,
/// and its units near them fight better.
/// </summary>
public static class FlagAct
{
    /// <summary>
    /// How far createFlag lifts the fog around a new flag, for each alliance alike.
    /// </summary>
    private const int KnownRadius = 3;

    /// <summary>
    /// The new flag gets no Side, so it gives no bonuses until captureFlag runs. Adding it to
    /// battle.Flags is what makes processFlags handle it.
    /// </summary>
    public static Flag createFlag(
        Battle battle, int x, int y, int bonus, sbyte sight, int cp, int xp, int attack, int train, int constr, int title,
        int hint, int nameId, int modelId, int time, int takenRadius, int bonusRadius)
    {
        var flag = new Flag
        {
            Id = battle.grantNextDynId(),
            X = x,
            Y = y,
            Bonus = bonus,
            Sight = sight,
            Cp = cp,
            Xp = xp,
            Attack = attack,
            Train = train,
            Constr = constr,
            Title = title,
            Hint = hint,
            NameId = nameId,
            ModelId = modelId,
            CaptureTime = time,
            CaptureRadius = takenRadius,
            BonusRadius = bonusRadius,
        };
        CaptureAct.putOnCell(battle, flag, x, y);
        battle.Flags.Add(flag);
        battle.CommandAdd.addCommandFlagCreate(flag);
        // Map.Cells is indexed by row first, so y comes before x.
        sbyte height = battle.Map.Cells[y][x].Level;
        foreach (BattleAlliance alliance in battle.Alliances)
        {
            FogAct.clearFogArea(battle, alliance.Dark, height, x, y, KnownRadius, false, true);
        }

        return flag;
    }

    public static void processFlags(Battle battle)
    {
        foreach (Flag flag in battle.Flags)
        {
            processCapture(battle, flag);
            if (flag.Jump != null && flag.Side != null)
            {
                // Runs after processCapture, so a flag taken in this very pass with a Delay of 0
                // jumps at once.
                flag.JumpTick = processFlagJump(battle, flag.Side, flag.Jump, flag.JumpTick);
            }
        }
    }

    /// <summary>
    /// Progress falls by one when no alliance, or more than one, is near. It rises for an alliance
    /// that doesn't own the flag, and is wiped at once when the owner's alliance stands there
    /// alone.
    /// </summary>
    public static void processCapture(Battle battle, Flag flag)
    {
        BattleSide side = getCapturingSide(battle, flag);
        if (side == null)
        {
            loseProgress(battle, flag);
        }
        else if (side.Alliance != flag.Alliance)
        {
            makeProgress(battle, flag, side);
        }
        else if (flag.CaptureSide != null)
        {
            flag.CaptureProgress = 0;
            cancelCapture(battle, flag);
        }
    }

    /// <summary>The first side of the alliance whose units alone are near the flag; absent when none or several are.</summary>
    public static BattleSide getCapturingSide(Battle battle, Flag flag)
    {
        // Index of the one alliance found near the flag so far, -1 for none. A second one makes
        // the place contested and ends the search.
        int present = -1;
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            if (!isHeldBy(battle, flag, i))
            {
                continue;
            }

            if (present >= 0)
            {
                return null;
            }

            present = i;
        }

        // The first side of the alliance stands for all of it, even when the units near the flag
        // belong to another of its sides. An alliance without sides yields null.
        return present >= 0 && battle.Alliances[present].Sides is [BattleSide first, ..] ? first : null;
    }

    /// <summary>Gives a flag to the alliance of a side.</summary>
    public static void captureFlag(Battle battle, Flag flag, BattleSide side)
    {
        if (flag.Side != null)
        {
            // The old alliance must be settled while flag.Alliance still points to it, since the
            // lines below overwrite that index.
            BattleAlliance old = battle.Alliances[flag.Alliance];
            changeBonuses(battle, old, flag, -1);
            old.Flags.Remove(flag);
            if (flag.Alliance == battle.OwnSide.Alliance)
            {
                showArea(battle, flag, false);
            }

            // Comes after the removal from old.Flags, so units that stood near this flag lose its
            // bonus.
            attackBonusAlliance(battle, old);
        }

        flag.Side = side;
        flag.Alliance = side.Alliance;
        flag.CaptureProgress = 0;
        flag.CaptureSide = null;
        flag.CaptureAlliance = -1;
        flag.CaptureTick = battle.GlobalTick;
        BattleAlliance alliance = battle.Alliances[side.Alliance];
        changeBonuses(battle, alliance, flag, 1);
        // Appending keeps the list in order of capture, on which attackBonusUnit relies to let the
        // latest flag win.
        alliance.Flags.Add(flag);
        flag.SideLastSeen = side;
        battle.CommandAdd.addCommandFlagCaptured(flag, side);
        attackBonusAlliance(battle, alliance);
        if (flag.Jump != null)
        {
            flag.JumpTick = captureFlagJump(battle, side, flag.Jump);
        }
    }

    /// <summary>
    /// Passes over empty slots, dead units and planes. It recomputes each unit without the
    /// visibility check, which would otherwise scan the alliance's flags again for every unit.
    /// </summary>
    public static void attackBonusAlliance(Battle battle, BattleAlliance alliance)
    {
        foreach (BattleSide side in alliance.Sides)
        {
            foreach (Unit un in side.Units)
            {
                if (un is { Life: > 0 } && !UnitAct.isPlane(un))
                {
                    attackBonusUnit(battle, un, false);
                }
            }
        }
    }

    /// <summary>Gives a unit the attack bonus of the flags near it; of several the latest taken counts.</summary>
    public static void attackBonusUnit(Battle battle, Unit un, bool checkVisible)
    {
        // Starting from 0 clears the bonus of a unit that has left the reach or whose alliance has
        // lost its last flag.
        un.FlagAttackBonus = 0;
        BattleAlliance alliance = battle.Alliances[un.Alliance];
        if (alliance.Flags.Count == 0)
        {
            return;
        }

        foreach (Flag flag in alliance.Flags)
        {
            if (!isInBonusReach(battle, flag, un))
            {
                continue;
            }

            // Assigned, not summed: with a side bonus of 2 and two flags in reach of Attack 10 and
            // then 5, the unit gets 12 and then 7, and keeps 7.
            un.FlagAttackBonus = (short)(un.Side.FlagAttackBonus + flag.Attack);
            if (flag.Side == battle.OwnSide)
            {
                showArea(battle, flag, true);
            }
        }

        if (checkVisible && un.Alliance == battle.OwnSide.Alliance)
        {
            checkFlagsAreaVisible(battle, alliance);
        }
    }

    /// <summary>The view shows the reach of the own side's flags while there are units in it.</summary>
    public static void checkFlagsAreaVisible(Battle battle, BattleAlliance alliance)
    {
        foreach (Flag flag in alliance.Flags)
        {
            if (flag.Side == battle.OwnSide)
            {
                // Unlike attackBonusUnit, which only switches the area on, this can also switch it
                // off, once the last unit has left.
                showArea(battle, flag, hasUnitInBonusReach(battle, flag));
            }
        }
    }

    /// <summary>Keeps what the own alliance sees of the flags.</summary>
    public static void processFlagsVisible(Battle battle)
    {
        BattleAlliance own = battle.Alliances[battle.OwnSide.Alliance];
        foreach (Flag flag in battle.Flags)
        {
            bool seen = FogAct.isSet(own.Fog, flag.X, flag.Y);
            if (seen && !flag.Visible)
            {
                if (flag.Side == null && flag.CaptureProgress == 0)
                {
                    // reportProgress is silent while the flag is out of sight, so the view may
                    // have missed that progress ran down to 0. It is told so when a flag without
                    // an owner comes into sight.
                    battle.CommandAdd.addCommandFlagCaptureProgress(flag, battle.OwnSide, 0);
                }

                // Refreshed only at the moment the flag comes into sight; captureFlag sets it at a
                // change of owner.
                flag.SideLastSeen = flag.Side;
            }

            if (seen != flag.Visible)
            {
                battle.CommandAdd.addCommandFlagVisible(flag, seen);
                flag.Visible = seen;
            }
        }
    }

    /// <summary>When the script jumps after a side has taken a flag, -1 for never.</summary>
    public static int captureFlagJump(Battle battle, BattleSide side, GAICommandFlagJump jump) =>
        findJump(side, jump) is { Markup: >= 0 } own ? battle.GlobalTick + own.Delay : -1;

    /// <summary>Lets the script jump when it is time. Returns when it jumps next, -1 for never.</summary>
    public static int processFlagJump(Battle battle, BattleSide side, GAICommandFlagJump jump, int jumpTick)
    {
        if (jumpTick < 0)
        {
            return -1;
        }

        // Too early, or no entry for this side: the tick is handed back unchanged, so the next
        // call tries again.
        if (battle.GlobalTick < jumpTick || findJump(side, jump) is not { } own)
        {
            return jumpTick;
        }

        // The jump may have been attached after the side took the flag.
        if (own.Markup < 0)
        {
            return -1;
        }

        GAIAct.goTo(battle, own.Markup, 1);
        // The next jump is counted from the planned tick, not from the current one, so a late call
        // doesn't shift the rhythm: planned for 120 with an Interval of 50 gives 170. An Interval
        // below 1 means a single jump.
        return own.Interval < 1 ? -1 : jumpTick + own.Interval;
    }

    private static bool isHeldBy(Battle battle, Flag flag, int alliance)
    {
        // UnitsAround.own supplies the candidates and CaptureAct.isInReach decides; one unit is
        // enough.
        foreach (Unit un in UnitsAround.own(battle, alliance, flag.X, flag.Y, flag.CaptureRadius))
        {
            if (CaptureAct.isInReach(battle, un, flag.X, flag.Y, flag.CaptureRadius))
            {
                return true;
            }
        }

        return false;
    }

    private static void makeProgress(Battle battle, Flag flag, BattleSide side)
    {
        // The first call for a new alliance only registers it at 0. With a CaptureTime of 3 the
        // next two calls report 1 and 2, and the fourth captures. CaptureAlliance outlives a
        // retreat while progress remains, so an alliance that left at 5 and returns at 3 goes on
        // to 4.
        if (side.Alliance != flag.CaptureAlliance)
        {
            flag.CaptureProgress = 0;
            flag.CaptureAlliance = side.Alliance;
            flag.CaptureSide = side;
            reportProgress(battle, flag);
            return;
        }

        flag.CaptureProgress++;
        if (flag.CaptureProgress < flag.CaptureTime)
        {
            reportProgress(battle, flag);
        }
        else
        {
            captureFlag(battle, flag, side);
        }
    }

    private static void loseProgress(Battle battle, Flag flag)
    {
        if (flag.CaptureProgress <= 0)
        {
            return;
        }

        flag.CaptureProgress--;
        // Must come before cancelCapture, which clears the CaptureSide that the report names.
        reportProgress(battle, flag);
        if (flag.CaptureProgress == 0)
        {
            cancelCapture(battle, flag);
        }
    }

    private static void cancelCapture(Battle battle, Flag flag)
    {
        // Callers have already brought CaptureProgress to 0. For an owned flag the captured
        // command is sent again with its present owner, so that the view drops the attempt.
        flag.CaptureSide = null;
        flag.CaptureAlliance = -1;
        if (flag.Side != null)
        {
            battle.CommandAdd.addCommandFlagCaptured(flag, flag.Side);
        }
    }

    private static void reportProgress(Battle battle, Flag flag)
    {
        if (flag.Visible)
        {
            battle.CommandAdd.addCommandFlagCaptureProgress(
                flag, flag.CaptureSide, Battle.progress(flag.CaptureProgress, flag.CaptureTime));
        }
    }

    /// <param name="sign">1 gives them to the sides of the alliance, -1 takes them.</param>
    private static void changeBonuses(Battle battle, BattleAlliance alliance, Flag flag, int sign)
    {
        foreach (BattleSide side in alliance.Sides)
        {
            // Each side gets the full amount, not a share: a Bonus of 50 adds 50 to every side of
            // the alliance. The counter must change before the income is worked out from it.
            // Taking back relies on the flag's values being the same as when they were given.
            side.IncomeFlagBonus += sign * flag.Bonus;
            if (flag.Bonus > 0)
            {
                SideAct.setIncomeAndSupplyLimit(battle, side);
            }

            side.CpFlagBonus += sign * flag.Cp;
            if (flag.Cp > 0)
            {
                SideAct.setHQUnits(battle, side);
            }

            side.XpFlagBonus += sign * flag.Xp;
            side.TrainFlagBonus += sign * flag.Train;
            side.ConstrFlagBonus += sign * flag.Constr;
        }
    }

    private static bool isInBonusReach(Battle battle, Flag flag, Unit un) =>
        CheckAndCalc.calcDistanceSight(battle.MiscData, flag.X, flag.Y, un.X, un.Y) <= flag.BonusRadius;

    private static bool hasUnitInBonusReach(Battle battle, Flag flag)
    {
        // Units of any side of the owning alliance count. The search is only a first choice;
        // isInBonusReach makes the final test, with the radius itself included.
        foreach (Unit un in UnitsAround.own(battle, flag.Alliance, flag.X, flag.Y, flag.BonusRadius))
        {
            if (un.Life > 0 && !UnitAct.isPlane(un) && isInBonusReach(battle, flag, un))
            {
                return true;
            }
        }

        return false;
    }

    private static void showArea(Battle battle, Flag flag, bool visible)
    {
        // Sends a command only on a change, so callers may repeat the same state for each unit.
        if (flag.AreaVisible != visible)
        {
            flag.AreaVisible = visible;
            battle.CommandAdd.addCommandFlagCaptureAreaVisible(flag, visible);
        }
    }

    /// <summary>
    /// The first entry with the side's id wins; null when the side has none.
    /// </summary>
    private static FlagJumpSide findJump(BattleSide side, GAICommandFlagJump jump)
    {
        foreach (FlagJumpSide own in jump.Sides)
        {
            if (own.SideId == side.Id)
            {
                return own;
            }
        }

        return null;
    }
}
