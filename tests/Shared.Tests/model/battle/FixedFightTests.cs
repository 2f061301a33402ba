using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Shared.Tests.model.battle;

/// <summary>
/// A fight whose figures all stand here. Its digests are the same in every build and on every machine; they change only
/// when a rule changes, and then battles that are running or stored go apart.
/// </summary>
public class FixedFightTests
{
    private const int Size = 40;

    [Fact]
    public void EndsAlikeEverywhere()
    {
        var battle = TestBattle.Create(Size, Size, battle =>
        {
            battle.Map = TestBattle.CreateMap(Size, Size, (x, y) =>
                x == 20 && y is not (> 16 and < 22) ? BattleCell.PASS_CLOSED : BattleCell.PASS_GROUND);
            battle.CrcCalcInterval = 50;
            battle.AlwaysDefend = true;
            foreach (var alliance in battle.Alliances)
                Arm(alliance.Sides[0]);
        });
        foreach (var side in battle.SidesOrdered)
        {
            for (var i = 0; i < 30; i++)
                UnitAct.createUnit(battle, null, side, side.UnTypes.GetAt(i % 4).Value, side.Id == 1 ? 4 : 34, 5 + i, true, 0, false, -1, null);
        }

        var digests = new List<int>();
        while (battle.GlobalTick < 1501)
        {
            if (battle.GlobalTick % 300 == 20)
                Attack(battle);
            BattleAct.process(battle);
            if (battle.GlobalTick % 500 == 1 && battle.GlobalTick > 1)
                digests.AddRange(battle.CrcLast.CrcTactic, battle.CrcLast.CrcEconomic);
        }

        Assert.InRange(battle.SidesOrdered.Sum(side => side.StatUnitsKilled), 20, 59);
        Assert.Equal([-95106245, 52152641, -286510817, -169724100, -69729608, 205911249], digests);
    }

    private static void Attack(Battle battle)
    {
        foreach (var side in battle.SidesOrdered)
        {
            side.calcGold(battle, side.Gold + 100 * side.StatUnitsKilled);
            BattleAct.performCommand(battle, new AICommUnitsMove
            {
                SideId = side.Id,
                Units = side.Units.Where(unit => unit is { Life: > 0 }).Select(unit => unit.Id).ToArray(),
                X = (short)(side.Id == 1 ? 34 : 4),
                Y = 20,
                Forced = 0,
            });
        }
    }

    private static void Arm(BattleSide side)
    {
        (side.ForestSpeedDecr, side.WarnRadius, side.RegenerationDelay, side.SiegeHp) = (3, 5, 100, 800);
        Add(side, UnitType.UNIT_TYPE_INFANTRY, 1, 9, 500, Gun(WeaponType.SHELL_TYPE_BULLET, 40, 500, 4));
        Add(side, 20, 2, 5, 900, Gun(WeaponType.SHELL_TYPE_BALL, 150, 700, 1));
        Add(side, 20, 2, 7, 700, Gun(WeaponType.SHELL_TYPE_ROCKET, 200, 800, 2));
        Add(side, UnitType.UNIT_TYPE_HELICOPTER, 3, 4, 600, Gun(WeaponType.SHELL_TYPE_ROCKET, 90, 600, 2));
    }

    private static void Add(BattleSide side, sbyte type, sbyte category, sbyte speed, short life, WeaponType weapon)
    {
        var id = side.Id * Battle.TYPE_ID_DIAP + side.UnTypes.Count + 40;
        weapon.Id = id;
        var air = category == 3;
        side.UnTypes.Add(id, new UnitType
        {
            Id = id, Type = type, Category = category, Life = life, Cp = 1,
            States =
            [
                new UnitStateType
                {
                    Id = id, Speed = speed, Accelerate = 2, Rotate = 20, Size = (short)(air ? 40 : 20 * category), Sight = 8,
                    Pass = (sbyte)(air ? 31 : 19), Occupation = (sbyte)(air ? 1 : 0), Altitude = (short)(air ? 300 : 0),
                    Armor = 20, ArmorType = (sbyte)(category - 1), Regen = 30, DieTime = 20, Invisible = -1, Spec = 13698051,
                    Weapons = [weapon],
                },
            ],
        });
    }

    private static WeaponType Gun(short type, int damage, int distance, sbyte shots) => new()
    {
        Type = type, DamageLight = damage, DamageMedium = damage, DamageHeavy = damage / 2, Distance = distance,
        RoundLen = 30, ShotInt = 3, ShotCount = shots, Velocity = 120, Aiming = 7, RotateDiap = 180, RotateSpeed = 20,
        WalkingShot = 1, AccuracyStatic = 60, AccuracyDynamic = 70, AccuracyWalk = 60, ExplosionRadius = type == 10 ? 0 : 80,
        ExplosionDecr = 50, Visual = new FireType(),
    };
}
