/*
 * Prepares a battle in which many kinds of orders can succeed, and turns short texts into order
 * objects. The constructor places named objects for both sides and adds the chest, boosts, shop
 * goods and zones that some orders need. Parse builds an order by reflection and replaces object
 * names by their ids, and Give passes it to the battle. Save and Restore send the battle through
 * the serializer, to compare states or to get a second client's copy. Objects keeps its entries
 * when things die, so orders can also name what is gone.
 */
using System.Reflection;
using com.stonecrow.common.network;
using com.stonecrow.serialization;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.gai.gaicomm;
using static com.stonecrow.vyr.entities.Building;

namespace Shared.Tests.model.battle;

/// <summary>
/// Two bases with something of everything that takes orders. Orders can be written as text: the name of their class
/// without the beginning, then its properties; objects go by their names here.
/// </summary>
internal sealed class OrderGround
{
    /// <summary>
    /// Type numbers of the game's content that BuildingGround does not supply here by name.
    /// </summary>
    private const int Scout = 31, Psion = 5, Engineer = 38, SiegeGun = 34, Transport = 39, Bomber = 37, MineLayer = 11;

    private readonly BuildingGround ground;

    public OrderGround(CommandAdd? view = null)
    {
        ground = new BuildingGround(view);
        // Removes the chests the battle starts with; the one needed is created further down.
        Battle.Chests.Clear();
        foreach (var side in Battle.SidesOrdered)
            side.Gold = 5000;
        // Lifts the fog for every alliance, so that orders are not refused because their target is
        // unseen.
        foreach (var alliance in Battle.Alliances)
            FogAct.clearAllianceFogCompletely(Battle, alliance);
        // Only the other faction has saboteurs of its own.
        ground.UnitType(1, Scout).Type = UnitType.UNIT_TYPE_SABOTEUR;
        // The entries are created from top to bottom, and the airport has to come before the
        // fighter and the bomber, because Park reads the airport a new plane was given. Reordering
        // can also change ids.
        Objects = new()
        {
            ["hq"] = Own.Buildings[0],
            ["foehq"] = Battle.Sides[2].Buildings[0],
            ["power"] = ground.Build(1, BuildingGround.PowerStation, 18, 4),
            ["barracks"] = ground.Build(1, BuildingGround.Barracks, 8, 10),
            ["airport"] = ground.Build(1, BuildingGround.Airport, 13, 10),
            ["wall"] = WallAct.createWall(Battle, Own, ground.BuildingType(1, BuildingGround.Wall), 22, 12, STATE_ACTIVE, 0, false, 0),
            ["rifleman"] = ground.Create(1, BuildingGround.Rifleman, 20, 20),
            ["tank"] = ground.Create(1, BuildingGround.Tank, 23, 20),
            ["engineer"] = ground.Create(1, Engineer, 26, 20),
            ["gun"] = ground.Create(1, SiegeGun, 20, 24),
            ["transport"] = ground.Create(1, Transport, 24, 24),
            ["saboteur"] = ground.Create(1, Scout, 28, 24),
            ["psionic"] = ground.Create(1, Psion, 30, 20),
            ["fighter"] = Park(BuildingGround.Fighter),
            ["bomber"] = Park(Bomber),
            ["foe"] = ground.Create(2, BuildingGround.Rifleman, 50, 50),
            ["layer"] = ground.Create(2, MineLayer, 48, 46),
            ["dead"] = ground.Create(1, BuildingGround.Rifleman, 28, 28),
        };
        Unit("psionic").Energy = 100;
        Chest = BonusChestAct.createBonusChest(Battle, 32, 24, 0, 0, 0, 300);
        Array.Fill(Chest.Active, 1000);
        // One boost type serves three places under different keys: 1 among the free boosts, 2
        // among the side's own and 3 in the shop.
        var boost = new BoostType(Battle.BoostTypes[1], 1);
        Own.BoostsFree[1] = new Boost(boost, 1, 0);
        Own.Boosts[2] = new Boost(boost, 2, 0);
        Battle.Shop[3] = new GoodsBattleBoost { Type = boost };
        Own.Zones[SquadZone.SQUAD_TYPE_LAND] = new SquadZone { X = 34, Y = 20, W = 2, H = 2 };
        Own.Zones[SquadZone.SQUAD_TYPE_AIR] = new SquadZone { X = 0, Y = 30, W = 2, H = 2, Dx = 30, Dy = 30 };
        // Runs last because it looks the unit up in Objects. The unit stays there under its name,
        // so orders can be aimed at something that is dying.
        UnitAct.startUnitDying(Battle, (Unit)Objects["dead"], WeaponType.SHELL_CATEGORY_BULLET, null, null);
    }

    public Dictionary<string, Dynamic> Objects { get; }

    public BonusChest Chest { get; }

    public Battle Battle => ground.Battle;

    public BattleSide Own => ground.Own;

    public ErrorLog Log => ground.Log;

    public Unit Unit(string name) => (Unit)Objects[name];

    public Building Building(string name) => (Building)Objects[name];

    /// <summary>A bunker serves as one.</summary>
    public void LoadSilo()
    {
        // Kept out of the constructor, so a ground has a missile just when a test asks for it.
        var silo = ground.Build(1, 14, 4, 14);
        silo.NuclearMissile = ground.UnitType(1, SiegeGun);
        Own.Missiles.Add(silo);
    }

    public void Run(int ticks) => ground.Run(ticks);

    public int RunUntil(Func<bool> happened, int atMost) => ground.RunUntil(happened, atMost);

    /// <summary>
    /// Takes the way through performCommand, unlike tests that call execute on the order
    /// themselves.
    /// </summary>
    public short Give(string order) => BattleAct.performCommand(Battle, Parse(order));

    /// <summary>The whole state as it is saved.</summary>
    public byte[] Save() => Save(Battle);

    private static byte[] Save(Battle battle)
    {
        // Starts at 65536 bytes and may grow, as the size of a saved battle is not known
        // beforehand.
        var buffer = new ClientExpandableByteBuffer(1 << 16, int.MaxValue);
        ThreadSafeSerializationManager.CreateOrdinal().SerializeEntity(battle, buffer, EmptySerializationLogger.instance);
        buffer.Position = 0;
        return buffer.ToArray();
    }

    /// <summary>The battle as another client gets it that joins now.</summary>
    public static Battle Restore(Battle battle)
    {
        var joined = ThreadSafeSerializationManager.CreateOrdinal().DeserializeEntity<Battle>(
            new ClientByteBuffer(Save(battle)), EmptySerializationLogger.instance);
        // The features are taken over from the source battle, and the own side is set to 2, the
        // other player. Both are in place before initSnapshot rebuilds the rest.
        joined.FeaturesForSnapshot = battle.FeaturesForSnapshot;
        joined.OwnSide = joined.Sides[2];
        joined.initSnapshot();
        return joined;
    }

    /// <summary>
    /// "MineLay SideId=2 Mines=0:44:40" creates an AICommMineLay, sets side 2 instead of the
    /// default 1 and then the mines. An unknown class or property name, or a word without an equals
    /// sign, throws, so a typing error in a test shows at once.
    /// </summary>
    public AIComm Parse(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var order = (AIComm)Activator.CreateInstance(typeof(AIComm).Assembly.GetType($"{typeof(AIComm).Namespace}.AIComm{words[0]}")!)!;
        order.SideId = 1;
        foreach (var word in words.Skip(1))
        {
            var (name, value) = (word[..word.IndexOf('=')], word[(word.IndexOf('=') + 1)..]);
            var property = order.GetType().GetProperty(name)!;
            property.SetValue(order, Read(property, value.Split(',', StringSplitOptions.RemoveEmptyEntries)));
        }

        return order;
    }

    /// <summary>
    /// The property's type decides how the text is read: "4x30" becomes a set of 4 units of type
    /// 30, and "0:44:40" a mine 0 at cell 44, 40. Other numbers go through int and are then
    /// converted, which throws if they do not fit a short or sbyte.
    /// </summary>
    private object Read(PropertyInfo property, string[] values) => property.PropertyType switch
    {
        var type when type == typeof(int[]) => values.Select(Number).ToArray(),
        var type when type == typeof(bool) => bool.Parse(values[0]),
        var type when type == typeof(string) => values[0],
        var type when type == typeof(GAIUnitSet[]) =>
            values.Select(set => new GAIUnitSet { Type = Number(set.Split('x')[1]), Count = Number(set.Split('x')[0]) }).ToArray(),
        var type when type == typeof(MineSetItem[]) => values.Select(item => item.Split(':')).Select(item => new MineSetItem
        {
            MineId = Number(item[0]), CellX = (short)Number(item[1]), CellY = (short)Number(item[2]),
        }).ToArray(),
        var type => Convert.ChangeType(Number(values[0]), type),
    };

    /// <summary>
    /// Names are tried before digits, so "tank" gives that unit's id and "30" stays 30.
    /// </summary>
    private int Number(string text) => Objects.TryGetValue(text, out var named) ? named.Id : int.Parse(text);

    /// <summary>A new plane gets a slot by itself; here it stands there already.</summary>
    private Unit Park(int type)
    {
        // Cell 14, 11 lies by the airport placed at 13, 10. The plane then gets the airport's
        // cell, with its slot as the offset within it, and the state, standstill and full energy
        // of a parked one.
        var plane = ground.Create(1, type, 14, 11);
        (plane.X, plane.Y) = (plane.Airport.X, plane.Airport.Y);
        (plane.Dx, plane.Dy) = ((short)plane.AirportSlot.X, (short)plane.AirportSlot.Y);
        (plane.State, plane.Moving, plane.Energy) = (1, false, plane.UnType.States[1].EnMax);
        // Comes after the move, so that the flight map holds nothing more of a plane that now
        // stands on the ground.
        FlightAct.clearFlightMap(Battle, plane);
        return plane;
    }
}
