/*
 * Throws random and half-valid orders at a running battle and checks that each ends in a known
 * result code instead of an exception. Reflection finds the order classes and fills their
 * properties, drawing ids and type numbers from an OrderGround so that many values are plausible.
 * One test compares saved states to show that a refused order left no trace, one spoils single
 * fields of orders that work, and one runs the same orders on two battles and compares their
 * checksums. The generator methods share the random source and the current side, which has to be
 * set before unit ids are drawn.
 */
using System.Reflection;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Shared.Tests.model.battle;

/// <summary>Orders come from other players' machines and may hold anything.</summary>
public class HostileOrderTests
{
    private const int Tries = 12;

    /// <summary>
    /// Reads the constants by reflection, so a new code is accepted here without an edit; a field
    /// that is not a constant would make this initializer throw.
    /// </summary>
    private static readonly HashSet<short> Codes =
        [.. typeof(AICommErrorCodes).GetFields().Select(field => (short)field.GetRawConstantValue()!)];

    /// <summary>These may change something before they are refused.</summary>
    private static readonly HashSet<Type> Hasty = [typeof(AICommBoost), typeof(AICommUnitsStop), typeof(AICommUnitsHoldPosition)];

    private readonly OrderGround ground = new();
    /// <summary>
    /// The fixed seed repeats the same orders on every run, so a failing try can be reproduced.
    /// Adding or removing a draw shifts all later values.
    /// </summary>
    private readonly Random random = new(7);
    /// <summary>
    /// The side of the order being made up; PickUnit reads it to choose units of that side.
    /// </summary>
    private int side;

    /// <summary>
    /// Names rather than types, which Find turns back into types; a new subclass of AIComm is
    /// covered without being listed here.
    /// </summary>
    public static TheoryData<string> Kinds =>
        [.. typeof(AIComm).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(AIComm))).Select(type => type.Name)];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void WhateverAnOrderHoldsItEndsInACode(string kind)
    {
        var type = Find(kind);
        // State to compare with after a refusal. It is taken again after an accepted or hasty
        // order, since the ticks that follow change the battle too.
        var before = ground.Save();
        for (var i = 0; i < Tries; i++)
        {
            var result = Invent(type).execute(ground.Battle);

            Assert.Contains(result, Codes);
            if (result == AICommErrorCodes.SUCCESS || Hasty.Contains(type))
            {
                ground.Run(10);
                before = ground.Save();
            }
            else if (!before.AsSpan().SequenceEqual(ground.Save()))
            {
                Assert.Fail($"Try {i} was refused with {result} and changed something");
            }
        }

        // Gives the accepted orders time to take effect, so that an exception they cause later
        // still fails the test.
        ground.Run(100);
    }

    /// <summary>Orders that are made up as a whole never get past the first checks of these.</summary>
    [Theory]
    [InlineData("BuSet BuType=5 X=18 Y=8 Angle=270")]
    [InlineData("BuSet BuType=15 X=23 Y=12")]
    [InlineData("MineLay SideId=2 Mines=0:44:40,0:45:40 Units=layer")]
    [InlineData("BuyUnit UnType=1000030 Bu=barracks")]
    [InlineData("CancelBuyUnit UnType=1000030 Bu=barracks")]
    [InlineData("BuildingRepair Bu=power Price=5")]
    [InlineData("BuildingUpgrade Bu=hq")]
    [InlineData("Boost BoostId=1")]
    [InlineData("Implosion BuId=foehq Units=saboteur")]
    [InlineData("UnitBombersTargeting X1=5400 Y1=5550 X2=5800 Y2=5550 Units=bomber")]
    [InlineData("UnitLoading X=24 Y=24 ObjId=transport Units=rifleman")]
    [InlineData("NuclearLaunch X=5000 Y=5000")]
    public void AValidOrderWithOneSpoiledFieldEndsInACode(string text)
    {
        // The unspoiled order must succeed first; otherwise the tries below would stop at an early
        // check and show nothing about the field.
        Assert.Equal(AICommErrorCodes.SUCCESS, Prepare().Give(text));
        side = ground.Parse(text).SideId;
        // Properties that AIComm itself or its bases declare, such as SideId, are left out.
        foreach (var property in ground.Parse(text).GetType().GetProperties().Where(property =>
            property.CanWrite && property.DeclaringType!.IsSubclassOf(typeof(AIComm))))
        {
            // Values are drawn from ground but executed on this one; the ids fit because both
            // grounds are built by the same steps.
            var fresh = Prepare();
            for (var i = 0; i < Tries; i++)
            {
                var order = fresh.Parse(text);
                property.SetValue(order, Invent(property));
                var result = order.execute(fresh.Battle);
                Assert.Contains(result, Codes);
                fresh.Run(3);
                // A successful order uses up what it needs, such as the missile or the queued
                // unit, so the next try gets a new ground. After a refusal the old one is kept.
                fresh = result == AICommErrorCodes.SUCCESS ? Prepare() : fresh;
            }
        }

        static OrderGround Prepare()
        {
            // Makes the listed orders possible: a damaged power station to repair, a queued unit
            // to cancel and a loaded silo to launch from.
            var fresh = new OrderGround();
            fresh.Building("power").Life /= 2;
            fresh.Give("BuyUnit UnType=1000030 Bu=barracks");
            fresh.LoadSilo();
            return fresh;
        }
    }

    [Fact]
    public void OrdersDoTheSameForEveryClient()
    {
        // The two battles differ just in OwnSide. If an order's outcome depended on whose client
        // runs it, the codes or checksums would part.
        var other = new OrderGround();
        other.Battle.OwnSide = other.Battle.Sides[2];
        var kinds = Kinds.Select(row => row.Data).Except([nameof(AICommSurrender), nameof(AICommCRC)]).Select(Find).ToArray();
        for (var i = 0; i < 1500; i++)
        {
            var order = Invent(Pick(kinds));
            Assert.Equal(order.execute(ground.Battle), order.execute(other.Battle));
            if (i % 4 == 0)
            {
                ground.Run(3);
                other.Run(3);
            }

            // The index is compared along with the checksum so that a failure message tells which
            // order split the battles.
            Assert.Equal((i, BattleAct.calcCRC(ground.Battle)), (i, BattleAct.calcCRC(other.Battle)));
        }
    }

    private static Type Find(string kind) => typeof(AIComm).Assembly.GetType($"{typeof(AIComm).Namespace}.{kind}")!;

    private AIComm Invent(Type type)
    {
        // Four in ten orders come from side 1, three from side 2 and three from numbers such as -1
        // or 11. The side is set before Fill because PickUnit depends on it.
        side = Pick(1, 1, 1, 1, 2, 2, 2, -1, 11, int.MaxValue);
        var order = (AIComm)Fill(type);
        order.SideId = side;
        // Replaces the random value by the side's own setting, or 0 for a side that does not
        // exist.
        if (order is AICommUnitsMove move)
            move.AutoSiege = ground.Battle.Sides.GetValueOrDefault(side)?.AutoSiege ?? 0;
        return order;
    }

    private object Fill(Type type)
    {
        var record = Activator.CreateInstance(type)!;
        // Inherited properties are skipped, which is why the caller sets SideId afterwards.
        foreach (var property in type.GetProperties().Where(property => property.CanWrite && property.DeclaringType == type))
            property.SetValue(record, Invent(property));
        return record;
    }

    private object? Invent(PropertyInfo property)
    {
        var type = property.PropertyType;
        // The arms are tried in order: one draw in fifteen gives null or a zero value whatever the
        // type, and List<int> has to stand before the generic arm that returns null. What matches
        // nothing is filled as a nested record.
        return type switch
        {
            _ when random.Next(15) == 0 => type.IsValueType ? Activator.CreateInstance(type) : null,
            _ when type == typeof(int) => InventNumber(property.Name),
            _ when type == typeof(short) => Pick<short>(-1, 0, 5, 20, 24, 30, 50, 61, 62, 2000, short.MinValue, short.MaxValue),
            _ when type == typeof(sbyte) => Pick<sbyte>(-4, -2, -1, 0, 0, 1, 1, 2, 7, sbyte.MinValue, sbyte.MaxValue),
            _ when type == typeof(bool) => random.Next(2) == 0,
            _ when type == typeof(string) => new string('x', random.Next(400)),
            _ when type == typeof(int[]) => Repeat(() => random.Next(30) == 0 ? InventNumber(property.Name) : PickUnit()),
            _ when type == typeof(List<int>) => Repeat(() => InventNumber(property.Name)).ToList(),
            _ when type.IsArray => FillArray(type.GetElementType()!),
            _ when type.IsGenericType => null,
            _ => Fill(type),
        };
    }

    /// <summary>
    /// One number in five is extreme or out of range, one is small and common, and three in five
    /// suit the property's name; an unknown name gets the id of some object.
    /// </summary>
    private int InventNumber(string name) => random.Next(5) switch
    {
        0 => Pick(-1, -100, 62, 6200, 32768, int.MinValue, int.MaxValue),
        1 => Pick(0, 1, 2, 5, 30, 100, 3000),
        _ => name switch
        {
            "UnType" or "Type" => Pick(ground.Battle.Sides[Pick(1, 2)].UnTypes.Keys.ToArray()),
            "BuType" or "ObjTypeId" => Pick(ground.Battle.Sides[Pick(1, 2)].BuTypes.Keys.ToArray()),
            "MineId" => Pick(0, 2, 4, 6),
            "BoostId" or "GoodsId" => random.Next(4),
            "ChestId" => ground.Chest.Id,
            "State" => 1 << random.Next(32),
            "X1" or "X2" or "Y1" or "Y2" => random.Next(6200),
            "Tick" => random.Next(ground.Battle.GlobalTick + 1),
            _ => Pick(ground.Objects.Values.ToArray()).Id,
        },
    };

    /// <summary>
    /// Side numbers other than 2 fall back to units of side 1, so the choice is not empty for sides
    /// that do not exist.
    /// </summary>
    private int PickUnit() =>
        Pick(ground.Objects.Values.Where(found => found is Unit && found.Side.Id == (side == 2 ? 2 : 1)).ToArray()).Id;

    /// <summary>
    /// A property of an array type does not accept an object array, so the records are copied into
    /// an array of the exact element type.
    /// </summary>
    private Array FillArray(Type element)
    {
        var records = Repeat(() => random.Next(15) == 0 ? null : Fill(element));
        var array = Array.CreateInstance(element, records.Length);
        records.CopyTo(array, 0);
        return array;
    }

    /// <summary>
    /// Lengths 0, 1, 2, 3 and 500 are equally likely, covering the empty list and one longer than
    /// the number of objects on the ground.
    /// </summary>
    private T[] Repeat<T>(Func<T> make) => Enumerable.Range(0, Pick(0, 1, 2, 3, 500)).Select(_ => make()).ToArray();

    private T Pick<T>(params T[] values) => values[random.Next(values.Length)];
}
