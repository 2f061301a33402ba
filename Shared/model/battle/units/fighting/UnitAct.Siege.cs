/*
 * Moves a unit between its two states, 0 and 1, and keeps weapons, occupation, foggers and view in
 * step with it. An order enters through giveSiegeModeCommand, which flags the change and sets the
 * first stage; processSiegeMode then carries it on once no weapon is engaged. State itself flips
 * only in endSiegeTransform, so until then it names the mode being left. An order given during the
 * change is held in a single flag and starts a second transformation as soon as the first has
 * ended.
 */
using static com.stonecrow.vyr.entities.UnitStateSpecType;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// A change of the special mode has three stages: the weapons finish their shots, turn to rest, and then the unit
/// transforms until it thinks next.
/// </remarks>
public static partial class UnitAct
{
    /// <summary>
    /// A mask of the switches that switchMode hands to shieldFogModeChange instead of clearing the
    /// target and task itself.
    /// </summary>
    private const int FieldSwitches =
        SPEC_TO_SHIELD | SPEC_FROM_SHIELD | SPEC_TO_FOG | SPEC_FROM_FOG | SPEC_TO_BUFF | SPEC_FROM_BUFF;

    /// <summary>
    /// Outside a change of mode these never reach switchMode: they alter only the task that is
    /// shown.
    /// </summary>
    private const int StanceSwitches = SPEC_HIDE | SPEC_UNHIDE | SPEC_DONT_SHOOT | SPEC_CAN_SHOOT;

    /// <summary>Carries out the order for one switch. During a change of mode it is kept for afterwards; one that the unit doesn't offer is ignored.</summary>
    public static void giveSiegeModeCommand(Battle battle, Unit un, int spec)
    {
        if (un.Life < 1)
        {
            return;
        }

        bool changing = isChangingMode(un);
        // State still holds the old mode during a change, so the offers are read from the mode to
        // come: a unit going from 0 to 1 is asked for the switches of States[1].
        int offered = un.UnType.States[changing ? un.State ^ 1 : un.State].Spec;
        // Only one order can be kept, so a further one is refused while FLAG_MODE_BACK is set.
        bool allowed = (offered & spec) != 0 && (!changing || (un.Flag & Unit.FLAG_MODE_BACK) == 0);
        bool stance = (spec & StanceSwitches) != 0;
        if (allowed && changing)
        {
            changeBackLater(battle, un, spec);
        }
        else if (allowed && !stance)
        {
            switchMode(battle, un, spec);
        }

        // This runs for refused stances too, because showStance weighs the refusal by the version
        // of the battle.
        if (stance)
        {
            showStance(battle, un, spec, allowed);
        }
    }

    /// <summary>Takes a change of mode as far as it gets at the moment.</summary>
    public static void processSiegeMode(Battle battle, Unit un)
    {
        // No time is checked here, so a call in this stage ends the transformation at once. The
        // caller has to wait for the tick that startSiegeTransform put into Think.
        if (un.SiegeStage == Unit.SIEGE_STAGE_TRANSFORM)
        {
            endSiegeTransform(battle, un);
        }
        else if (un.SiegeStage == Unit.SIEGE_STAGE_SEIZE_FIRE && un.FlagShoot == 0)
        {
            // The check also releases the targets and sends the weapons to rest, but only after
            // the body has turned. If all of them point along the body already, the rotating stage
            // is skipped.
            if (checkWeaponsOrient(battle, un))
            {
                trySiegeTransform(battle, un);
            }
            else
            {
                un.SiegeStage = Unit.SIEGE_STAGE_ROTATE_WEAPONS;
            }
        }
    }

    /// <summary>Stops the unit and transforms it if it stands already.</summary>
    public static void trySiegeTransform(Battle battle, Unit un)
    {
        if (un.UnType.Spec is not (UnitType.SPEC_SNIPER or UnitType.SPEC_AIR))
        {
            dropPath(battle, un);
        }

        if (holdsNextCell(un))
        {
            cancelDummy(battle, un, battle.Map.Cells);
        }

        // With FeaturesForPathfinding the step counter doesn't matter; otherwise it must be 0. If
        // the unit can't start yet, the stage stays as it was and this method has to be called
        // again.
        if (!isInMotion(battle, un) && (battle.FeaturesForPathfinding || un.StepCur == 0))
        {
            startSiegeTransform(battle, un);
        }
    }

    public static void startSiegeTransform(Battle battle, Unit un)
    {
        un.SiegeStage = Unit.SIEGE_STAGE_TRANSFORM;
        // State is not flipped yet, so the special state means that the unit is leaving it.
        int duration = un.State == Unit.STATE_SPECIAL ? un.UnType.TickFromSpec : un.UnType.TickToSpec;
        // The cast wraps: tick 120 plus a duration of 20 gives 140, stored as -116. That still
        // matches where Think is compared with the tick cast the same way.
        un.Think = (sbyte)(battle.GlobalTick + duration);
        // This is the tick before the unit thinks again, 139 in the same example.
        un.LastActionTick = battle.GlobalTick + duration - 1;
        if (un.State == Unit.STATE_SPECIAL)
        {
            battle.CommandAdd.addCommandUnitSiegeOff(un, duration);
        }
        else
        {
            battle.CommandAdd.addCommandUnitSiegeOn(un, duration);
        }
    }

    /// <summary>Takes the targets from all weapons that are not in the middle of their shots.</summary>
    public static void seizeFire(Battle battle, Unit un)
    {
        for (int i = 0; un.Weapons != null && i < un.Weapons.Count; i++)
        {
            Weapon weapon = un.Weapons[i];
            // Ticks from 1 to ShotLength - 1 are shots under way. With a ShotLength of 10, a
            // weapon at tick 4 keeps its target, while one at 0 or 10 loses it.
            if (isShooting(un, i) && (weapon.Tick == 0 || weapon.Tick >= weapon.WeType.ShotLength))
            {
                releaseTarget(battle, un, i);
            }
        }
    }

    /// <summary>Some kinds that usually have a special mode come without one.</summary>
    private static bool mayDeploy(Unit un) => un.State == Unit.STATE_USUAL && un.UnType.States.Count > 1 && !isChangingMode(un);

    internal static void startModeChange(Unit un)
    {
        // The flag lasts through all stages until toggleState clears it.
        un.Flag |= Unit.FLAG_MODE_CHANGE;
        un.SiegeStage = Unit.SIEGE_STAGE_SEIZE_FIRE;
    }

    private static void changeBackLater(Battle battle, Unit un, int spec)
    {
        // Nothing turns round now: endSiegeTransform looks at this flag after the state has
        // flipped.
        un.Flag |= Unit.FLAG_MODE_BACK;
        forgetTarget(battle, un);
        setUnTask(battle, un, Unit.TASK_WAIT);
        if ((spec & FieldSwitches) == 0)
        {
            setUnTaskVisual(battle, un, UnitTaskType.NONE);
        }
    }

    private static void switchMode(Battle battle, Unit un, int spec)
    {
        startModeChange(un);
        PathAct.cleanPath(battle, un, -1);
        // Field switches leave here, so the destination, target and task are not reset below for
        // them.
        if ((spec & FieldSwitches) != 0)
        {
            shieldFogModeChange(battle, un, spec);
            return;
        }

        un.DestX = -1;
        forgetTarget(battle, un);
        setUnTask(battle, un, Unit.TASK_WAIT);
        removeUnitFromAttack(battle, un);
        if (battle.AlwaysDefend)
        {
            setDefend(battle, un, un.X, un.Y);
        }

        setUnTaskVisual(battle, un, UnitTaskType.NONE);
    }

    private static void showStance(Battle battle, Unit un, int spec, bool allowed)
    {
        // From OnlyPlanesAreChecked on, only planes are refused, whatever the unit offers. In
        // versions before that but from ModeChangesAreChecked on, a stance that isn't allowed is
        // refused; in still earlier ones none is.
        if (battle.Version >= RulesSince.OnlyPlanesAreChecked ? isPlane(un) : battle.Version >= RulesSince.ModeChangesAreChecked && !allowed)
        {
            return;
        }

        // SPEC_UNHIDE and SPEC_CAN_SHOOT fall to NONE, which lifts the two tasks for which isHeld
        // keeps the weapons from firing.
        setUnTaskVisual(battle, un, spec switch
        {
            SPEC_HIDE => UnitTaskType.HIDE,
            SPEC_DONT_SHOOT => UnitTaskType.DONT_SHOOT,
            _ => UnitTaskType.NONE,
        });
        un.calcObjWithClose(null);
    }

    /// <summary>The unit is in its other state from now on.</summary>
    private static void toggleState(Battle battle, Unit un)
    {
        un.State ^= 1;
        un.Flag &= ~Unit.FLAG_MODE_CHANGE;
        startEnergy(battle, un, un.stateType());
    }

    private static void endSiegeTransform(Battle battle, Unit un)
    {
        // The flip comes first because all that follows reads the new state.
        toggleState(battle, un);
        if (un.UnType.Type == UnitType.UNIT_TYPE_FOG)
        {
            switchFogger(battle, un);
        }

        if (un.UnType.Spec == UnitType.SPEC_SUBMARINE)
        {
            setOccupation(battle, un, un.State == Unit.STATE_SPECIAL ? Unit.OCCUPATION_WATER : Unit.OCCUPATION_SUBWATER);
        }
        else if (un.UnType.Spec == UnitType.SPEC_AIR)
        {
            setOccupation(battle, un, un.State == Unit.STATE_SPECIAL ? Unit.OCCUPATION_GROUND : Unit.OCCUPATION_AIR_HELICOPTER);
        }

        un.calcSightCurr();
        adjustUnSpeed(battle, un, false);
        reportFieldOn(battle, un);
        // The kept order is looked at last, when the unit has fully arrived in the mode it will
        // leave again.
        if ((un.Flag & Unit.FLAG_MODE_BACK) != 0)
        {
            changeBack(battle, un);
        }
    }

    private static void setOccupation(Battle battle, Unit un, sbyte occupation)
    {
        un.Occupation = occupation;
        battle.CommandAdd.addCommandUnitOccupationChanged(un, occupation);
    }

    private static void switchFogger(Battle battle, Unit un)
    {
        List<Unit> generators = battle.Alliances[un.Alliance].FogGenerators;
        if (un.State == Unit.STATE_SPECIAL)
        {
            generators.Add(un);
            // One generator is enough to set this, but after a removal others may remain, so the
            // other branch has to calculate it anew.
            battle.FogGenerating = true;
        }
        else
        {
            generators.Remove(un);
            battle.calcFogGenerating();
        }
    }

    private static void reportFieldOn(Battle battle, Unit un)
    {
        CommandAdd view = battle.CommandAdd;
        // Only fog is reported when it goes off; a shield or buff unit that leaves its special
        // state sends nothing from here.
        switch (un.UnType.Type)
        {
            case UnitType.UNIT_TYPE_SHIELD when un.State == Unit.STATE_SPECIAL:
                view.addCommandUnitShieldOn(un);
                break;
            case UnitType.UNIT_TYPE_BUFF when un.State == Unit.STATE_SPECIAL:
                view.addCommandUnitBuffOn(un);
                break;
            case UnitType.UNIT_TYPE_FOG when un.State == Unit.STATE_SPECIAL:
                // The value is stored so that reportVisible sends a message only when it changes.
                un.VisibleFogger = isCloudVisible(battle, un);
                view.addCommandUnitFoggerOn(un, un.VisibleFogger);
                break;
            case UnitType.UNIT_TYPE_FOG:
                view.addCommandUnitFoggerOff(un);
                break;
        }
    }

    private static void changeBack(Battle battle, Unit un)
    {
        // toggleState has just cleared this flag, so it is set again for the way back.
        // FLAG_MODE_BACK goes, or the unit would turn round after each transformation.
        un.Flag |= Unit.FLAG_MODE_CHANGE;
        un.Flag &= ~Unit.FLAG_MODE_BACK;
        // The way back starts directly with the transformation, without the stages for the
        // weapons.
        startSiegeTransform(battle, un);
        switch (un.UnType.Type)
        {
            case UnitType.UNIT_TYPE_SHIELD:
                // State is the mode just reached, so a unit in its special state needs the switch
                // that leads from it.
                shieldFogModeChange(battle, un, un.State == Unit.STATE_SPECIAL ? SPEC_FROM_SHIELD : SPEC_TO_SHIELD);
                break;
            case UnitType.UNIT_TYPE_FOG:
                shieldFogModeChange(battle, un, un.State == Unit.STATE_SPECIAL ? SPEC_FROM_FOG : SPEC_TO_FOG);
                break;
            case UnitType.UNIT_TYPE_BUFF:
                shieldFogModeChange(battle, un, un.State == Unit.STATE_SPECIAL ? SPEC_FROM_BUFF : SPEC_TO_BUFF);
                break;
        }
    }
}
