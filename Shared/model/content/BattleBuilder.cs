/*
 * Assembles a Battle from the setup, the game content and a map plan. Build makes one set of types
 * common to the battle and a further set for each seat, shifted by side id and with that seat's
 * upgrades. CreateSide keeps the types of the seat's faction, equips the side and copies the
 * faction's rule values onto it. The sides are then grouped into alliances by seat order. A setup
 * with a mission reads its script from the content, and one without gets a script from
 * SkirmishScript.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai;

namespace com.stonecrow.vyr.content;

/// <summary>Puts one battle together, ready to be initialised.</summary>
internal sealed class BattleBuilder(BattleContent content, BattleSetup setup, MapPlan map)
{
    public Battle Build()
    {
        // Side 0 and no levels: plain ids and no upgrades, for what belongs to the battle as a
        // whole.
        var common = content.CreateTypes(0, new HashSet<int>());
        var pve = setup.Mission != null;
        var sides = new BattleSide[setup.Seats.Count];
        // Side ids start at 1, so seat 0 becomes side 1. ReadMission relies on the same offset.
        for (var i = 0; i < sides.Length; i++)
            sides[i] = CreateSide(setup.Seats[i], i + 1, pve);
        // The mask on the seed drops the sign, so -1 becomes 2147483647 and TimeStart can't be
        // negative. The first seat is the own side, and time warnings are set only when there is a
        // time limit.
        return new Battle
        {
            Id = setup.Id,
            TimeStart = setup.Seed & int.MaxValue,
            Version = Battle.VERSION_CURR,
            BattleType = setup.BattleType ?? (pve ? entities.BattleTypes.PVE : entities.BattleTypes.TRAINING),
            Pve = pve,
            Difficulty = setup.Difficulty,
            AlwaysDefend = true,
            FeaturesFlag = 7,
            FeaturesForSnapshot = true,
            FeaturesForVersion50 = true,
            SyncRepairOpen = true,
            SyncTestInterval = 20,
            CrcCalcInterval = 50,
            BoostPveMultiplier = 20,
            BoostStepTime = [-1],
            DurationMax = setup.TimeLimit,
            DurationWarn = setup.TimeLimit > 0 ? [5, 1] : [],
            ActRadiusMin = 5,
            ActRadiusMax = 20,
            MiscData = BattleTables.createMiscData(),
            MintData = BattleTables.createMintData(),
            Map = map.CreateMap(),
            Alliances = CreateAlliances(sides),
            OwnSide = sides[0],
            AllUnitType = common.Units,
            BoostTypes = common.Boosts,
            Speed_boost = common.SpeedBoosts,
            MarkupInfo = [],
            Shop = [],
            Gai = pve ? ReadMission() : new SkirmishScript(content, setup, map).Build(),
            ScriptFile = pve ? setup.Mission + ".xml" : null,
        };
    }

    /// <summary>A battle checks even the commands that it will skip, and would refuse the units that only the other faction has.</summary>
    private GAI ReadMission()
    {
        var script = ScenarioXml.ReadScript(content.ScenarioPath(setup.Mission));
        // FractSwitch has one bit per faction: 1 for faction 1, 2 for faction 2, 4 for faction 3.
        // A set bit removes the command when the seat plays that faction. A SideId without a seat,
        // such as 0, finds nothing and the command stays.
        script.Commands.RemoveAll(command =>
            setup.Seats.ElementAtOrDefault(command.SideId - 1) is { } seat && (command.FractSwitch & (1 << (seat.Fraction - 1))) != 0);
        return script;
    }

    private BattleAlliance[] CreateAlliances(BattleSide[] sides)
    {
        // Seats count alliances from 0, while the Ids start at 1. Seats in alliances 0 and 2 give
        // three alliances, the middle one without sides. Max needs at least one seat.
        var alliances = new BattleAlliance[setup.Seats.Max(seat => seat.Alliance) + 1];
        for (var i = 0; i < alliances.Length; i++)
            alliances[i] = new BattleAlliance { Id = i + 1, Sides = [] };
        // Sides and seats share their index, so both must keep the same order.
        for (var i = 0; i < sides.Length; i++)
            alliances[setup.Seats[i].Alliance].Sides.Add(sides[i]);
        return alliances;
    }

    private BattleSide CreateSide(BattleSeat seat, int id, bool pve)
    {
        // A set of its own keeps one side's upgrades from changing the types of another.
        var types = content.CreateTypes(id, seat.Loadout.Levels);
        var fraction = types.Fractions[seat.Fraction];
        // Sides not played by PLAYER_TYPE_ALIVE count as joined from the start. Starting gold is
        // given only in missions, and a behaviour tree is read only when the seat names a bot.
        var side = new BattleSide
        {
            Id = id,
            SideId = id,
            ProfileId = seat.ProfileId,
            PlayerType = seat.PlayerType,
            Version = Battle.VERSION_CURR,
            Difficulty = setup.Difficulty,
            AutoSiege = 1,
            Joined = seat.PlayerType != BattleSide.PLAYER_TYPE_ALIVE,
            Gold = pve ? fraction.DeployRes : 0,
            UnTypes = Own(types.Units, fraction),
            BuTypes = Own(types.Buildings, fraction),
            MineTypes = types.Mines,
            SpeedBoostTypes = types.SpeedBoosts,
            Behavior = seat.Bot == null ? null : ScenarioXml.ReadTree(content.ScenarioPath(seat.Bot + ".tree")),
        };
        // Equip gets the full set, not just the faction's own types, and the side already holds
        // objects from that same set. SetFraction comes last, so its values win over anything
        // Equip put in the same fields.
        seat.Loadout.Equip(side, types);
        SetFraction(side, fraction);
        return side;
    }

    private static OrderedDictionary<int, T> Own<T>(OrderedDictionary<int, T> types, Fraction fraction) where T : Entity
    {
        var own = new OrderedDictionary<int, T>();
        foreach (var (id, type) in types)
        {
            // Base ids are grouped by hundreds: 0 to 99 belong to faction 1, 100 to 199 to faction
            // 2. The result keeps the shifted id as key and the same type objects, in their old
            // order.
            if (BattleTypes.BaseId(id) / 100 + 1 == fraction.Id)
                own.Add(id, type);
        }

        return own;
    }

    /// <summary>
    /// Battle code reads such values from the side, as calcUnitSpeed does with ForestSpeedDecr. A
    /// new rule value has to be copied here too, or the side keeps the field's default.
    /// </summary>
    private static void SetFraction(BattleSide side, Fraction from)
    {
        side.Fract = from;
        // Index i in the three arrays describes the same airfield slot, so the order must match in
        // X, Y and rotation.
        side.AirportSlotX = [from.AirfieldDx0, from.AirfieldDx1, from.AirfieldDx2, from.AirfieldDx3];
        side.AirportSlotY = [from.AirfieldDy0, from.AirfieldDy1, from.AirfieldDy2, from.AirfieldDy3];
        side.AirportSlotRot =
            [(short)from.AirfieldRot0, (short)from.AirfieldRot1, (short)from.AirfieldRot2, (short)from.AirfieldRot3];
        side.BlindEffect = from.BlindEffect;
        side.BlindTime = from.BlindTime;
        side.BomberMult = from.BomberMult;
        side.BomberStraight = from.BomberStraight;
        side.ChestRadius = from.ChestRadius;
        side.ConstrAcc = from.ConstrAcc;
        side.ConstrRadius = from.ConstrRadius;
        side.ContainerCaptureTime = from.ContainerCaptureTime;
        side.DeployActiveTime = from.DeployActiveTime;
        side.DeployConstrTime = from.DeployConstrTime;
        side.DeployPoints = from.DeployPoints;
        // In a mission the same amount is also the side's starting Gold, set in CreateSide.
        side.DeployRes = from.DeployRes;
        side.FighterBoomDist = from.FighterBoomDist;
        // The names differ here: the faction's minimum becomes the side's FighterEnergy.
        side.FighterEnergy = from.FighterMinEnergy;
        side.FighterStraight = from.FighterStraight;
        side.FlagAttackBonus = from.FlagAttackBonus;
        side.FlagAttackRadius = from.FlagAttackRadius;
        side.FlightAccelerateLen = from.FlightAccelerateLen;
        side.ForestFireDistDrop = from.ForestFireDistDrop;
        side.ForestSightDrop = from.ForestSightDrop;
        // Below 1 this switches the slowdown in forest off.
        side.ForestSpeedDecr = from.ForestSpeedDecr;
        side.GaiInterval = from.GaiInterval;
        side.HQRadius = from.HqRadius;
        side.HQUnitsBase = from.HqUnitsBase;
        side.HQUnitsInc = from.HqUnitsInc;
        side.IncomeHqBase = from.IncomeHqBase;
        side.IncomeHqInc = from.IncomeHqInc;
        side.IncomeScBase = from.IncomeScBase;
        side.IncomeScDecr = from.IncomeScDecr;
        side.JumpDelay = from.JumpDelay;
        side.JumpVelocity = from.JumpVelocity;
        side.NuclearDetectDelay = from.NuclearDetectDelay;
        side.NuclearFlightTime = from.NuclearFlightTime;
        side.PsionicAttackEnergy = from.PsionicAttackEnergy;
        side.RegenerationDelay = from.RegenerationDelay;
        side.RepairAcc = from.RepairAcc;
        side.RepairDelay = from.RepairDelay;
        side.RepairHpPerTick = from.RepairHpPerTick;
        side.RocketLife = from.RocketLife;
        side.ShieldFogActEnergy = from.ShieldFogActEnergy;
        side.ShieldFogBonus = from.ShieldFogBonus;
        side.ShieldFogRadius = from.ShieldFogRadius;
        side.SiegeHp = from.SiegeHp;
        side.SupplyLimit = from.SupplyLimit;
        side.UnderwaterDmg = from.UnderwaterDmg;
        side.WarnRadius = from.WarnRadius;
    }
}
