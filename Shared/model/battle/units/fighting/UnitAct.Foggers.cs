namespace com.stonecrow.vyr.entities.battle;

/// <remarks>Units that hide their friends in a cloud, and how the computer's artillery answers them.</remarks>
public static partial class UnitAct
{
    private const int FoggerMissRadius = 100;
    private const int FoggerSureDistance = 60000;

    /// <summary>
    /// Lets a unit of the computer bombard an enemy fogger in reach, or get ready for it. Without one it ends its
    /// bombardment and the result is false.
    /// </summary>
    public static bool checkGAIEnemyFoggers(Battle battle, Unit un)
    {
        bool ready = (un.stateType().Spec & UnitStateSpecType.SPEC_TO_SIEGE) == 0;
        int reach = -1;
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            if (i == un.Alliance)
            {
                continue;
            }

            foreach (Unit fogger in battle.Alliances[i].FogGenerators)
            {
                reach = reach < 0 ? firstReach(un, ready ? un.State : un.State ^ 1) : reach;
                if (aimAtFogger(battle, un, fogger, out Offset aim) <= reach)
                {
                    bombardFogger(battle, un, fogger, aim, ready);
                    return true;
                }
            }
        }

        if (un.TaskVisual == UnitTaskType.BOMBARD)
        {
            un.Forced = 0;
            un.ObjXPix = -1;
            forgetTarget(battle, un);
            setUnTaskVisual(battle, un, UnitTaskType.NONE);
        }

        return false;
    }

    /// <summary>Whether a fogger is farther than the radius, on either axis, from the point that is bombarded.</summary>
    public static bool isFoggerAwayOfTarget(EmptyTarget et, Unit fogger, int radius) =>
        Math.Abs(et.X * 100 + et.Dx - fogger.XLogic) > radius || Math.Abs(et.Y * 100 + et.Dy - fogger.YLogic) > radius;

    /// <summary>Whether the player sees an enemy's cloud: its fogger or any unit in it stands where the player looks.</summary>
    public static bool isFoggerVisible(Battle battle, Unit un)
    {
        int[][] fog = battle.Alliances[battle.OwnSide.Alliance].Fog;
        if (FogAct.isSet(fog, un.X, un.Y))
        {
            return true;
        }

        foreach (Unit hidden in friendsInField(battle, un))
        {
            if (isInField(battle, un, hidden) && FogAct.isSet(fog, hidden.X, hidden.Y))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>What follows at once from the order to switch a shield, fog or buff: its price, or its end for the view.</summary>
    public static void shieldFogModeChange(Battle battle, Unit un, int state)
    {
        const int On = UnitStateSpecType.SPEC_TO_SHIELD | UnitStateSpecType.SPEC_TO_FOG | UnitStateSpecType.SPEC_TO_BUFF;
        if ((state & On) != 0)
        {
            un.Energy -= un.Side.ShieldFogActEnergy;
            if (un.Side == battle.OwnSide)
            {
                battle.CommandAdd.addCommandUnitEnergyChanged(un, un.Energy);
            }
        }
        else if (state == UnitStateSpecType.SPEC_FROM_SHIELD && un.UnType.Type == UnitType.UNIT_TYPE_SHIELD)
        {
            battle.CommandAdd.addCommandUnitShieldOff(un);
        }
        else if (state == UnitStateSpecType.SPEC_FROM_BUFF && un.UnType.Type == UnitType.UNIT_TYPE_BUFF)
        {
            battle.CommandAdd.addCommandUnitBuffOff(un);
        }
    }

    private static bool isCloudVisible(Battle battle, Unit un) =>
        isOwnAlliance(battle, un.Alliance) || isFoggerVisible(battle, un);

    private static int firstReach(Unit un, int state)
    {
        for (int i = 0; un.Weapons != null && i < un.Weapons.Count; i++)
        {
            if (un.Weapons[i].State == state)
            {
                return un.Weapons[i].WeType.Distance;
            }
        }

        return 0;
    }

    /// <summary>Where to aim, as an offset from the fogger's cell, and its squared distance. From afar the aim wanders with time.</summary>
    private static int aimAtFogger(Battle battle, Unit un, Unit fogger, out Offset aim)
    {
        aim = new Offset(fogger.Dx, fogger.Dy);
        int distance = squaredDistance(un, fogger.XLogic, fogger.YLogic);
        if (distance < FoggerSureDistance)
        {
            return distance;
        }

        aim = new Offset(fogger.TotalDx + wander(battle.GlobalTick), fogger.TotalDy + wander(battle.GlobalTick >> 3));
        return squaredDistance(un, fogger.X * 100 + aim.X, fogger.Y * 100 + aim.Y);
    }

    private static int wander(int tick)
    {
        int phase = tick & 7;
        return phase < 4 ? -20 - 20 * phase : 20 * phase - 60;
    }

    private static int squaredDistance(Unit un, int x, int y)
    {
        int dx = x - un.XLogic;
        int dy = y - un.YLogic;
        return dx * dx + dy * dy;
    }

    private static void bombardFogger(Battle battle, Unit un, Unit fogger, Offset aim, bool ready)
    {
        if (!ready)
        {
            if (!isChangingMode(un))
            {
                startModeChange(un);
                PathAct.cleanPath(battle, un, -1);
            }

            return;
        }

        if (un.Obj is EmptyTarget point && !isFoggerAwayOfTarget(point, fogger, FoggerMissRadius))
        {
            return;
        }

        un.calcObjWithClose(new EmptyTarget
        {
            Id = battle.grantNextDynId(),
            X = fogger.X,
            Y = fogger.Y,
            Dx = (short)aim.X,
            Dy = (short)aim.Y,
        });
        setUnObjXY(battle, un, fogger.X, fogger.Y);
        un.DestX = -1;
        un.ObjId = 0;
        setUnTask(battle, un, Unit.TASK_WAIT);
        un.Forced = 1;
        PathAct.cleanPath(battle, un, -1);
        setUnTaskVisual(battle, un, UnitTaskType.BOMBARD);
    }
}
