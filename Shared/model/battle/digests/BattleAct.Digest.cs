/*
 * Computes the checksums by which the clients of a battle compare their state. calcCRCNew fills
 * the next slot of the ring battle.Crcs with an economic and a tactical checksum plus the details
 * behind them, and makes it battle.CrcLast. tryInitCRC turns that into an order when one is due,
 * and findDigest looks up an earlier tick. Order and byte sizes are part of the result, so a
 * change to either makes clients disagree unless all of them have it. calcCRC and calcCRCStr only
 * read the battle.
 */
using System.Text;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>Adds the lowest bytes of a value to a checksum. The shifts keep the sign, as in the table.</summary>
    public static int addToCRC(int[] crcTable, int crc, int value, int size)
    {
        for (int i = 0; i < size; i++)
        {
            // Takes the lowest byte first: 0x1234 with size 2 mixes in 0x34 and then 0x12, with
            // size 1 only 0x34.
            crc = crcTable[(crc ^ value) & 0xFF] ^ (crc >> 8);
            value >>= 8;
        }

        return crc;
    }

    /// <summary>The first eight values as bits.</summary>
    public static sbyte collectBooleanArray(bool[] booleanArray)
    {
        int bits = 0;
        for (int i = 0; i < booleanArray.Length; i++)
        {
            if (booleanArray[i])
            {
                // The first value is the lowest bit, so true, false, true gives 5.
                bits |= 1 << i;
            }
        }

        // The eighth value lands on the sign bit: alone it gives -128, whose low byte addToCRC
        // still reads as 0x80.
        return (sbyte)bits;
    }

    /// <summary>Makes the digest of this tick: by it the clients of a battle find out whether they still agree.</summary>
    public static void calcCRCNew(Battle battle)
    {
        int[] table = battle.CrcTable;
        // The slot is reused, not created anew, so it may still hold details of an older tick
        // until they are overwritten.
        CRCInfo digest = battle.Crcs[battle.CrcPos];
        digest.Tick = battle.GlobalTick;
        // Only noted, not mixed in: it differs from client to client, while the checksums must
        // not.
        digest.Side = (sbyte)battle.OwnSide.Id;
        int economic = -1;
        int tactic = -1;
        // Each checksum carries over from one side to the next, so the result depends on the order
        // of SidesOrdered.
        foreach (BattleSide side in battle.SidesOrdered)
        {
            CRCInfoSide details = digest.Sides[side.Id];
            economic = addEconomy(table, economic, side, details);
            tactic = addUnits(table, tactic, side, details);
            tactic = addBuildings(table, tactic, side, details);
        }

        foreach (BattleAlliance alliance in battle.Alliances)
        {
            foreach (int[] words in alliance.Dark)
            {
                foreach (int word in words)
                {
                    tactic = addToCRC(table, tactic, word, 4);
                }
            }
        }

        // Battles with earlier rules leave this byte out, so their checksums stay as those rules
        // define them.
        if (battle.Version >= RulesSince.FogInDigest)
        {
            tactic = addToCRC(table, tactic, battle.FogReplay, 1);
        }

        digest.CrcEconomic = economic;
        digest.CrcTactic = tactic;
        battle.CrcLast = digest;
        // Moves round the ring, so the oldest digest is the next to be overwritten and findDigest
        // can reach back only CRC_COUNT digests.
        battle.CrcPos = (battle.CrcPos + 1) % Battle.CRC_COUNT;
    }

    /// <summary>The digest of an earlier tick; absent when it isn't kept.</summary>
    internal static CRCInfo findDigest(Battle battle, int tick) =>
        battle.CrcLast?.Tick == tick ? battle.CrcLast : Array.Find(battle.Crcs, digest => digest.Tick == tick);

    /// <summary>After a tick, the order that tells the others the latest digest, when one is due.</summary>
    public static AICommCRC tryInitCRC(Battle battle)
    {
        // The tick of the digest has just ended.
        bool due = battle.GlobalTick >= 2 && IntMath.Mod(battle.GlobalTick, battle.CrcCalcInterval) == 1;
        // With an interval of 10 an order is due at ticks 11, 21 and so on, but not at 1.
        // PveJustEnded forces one outside this rhythm, and stays set while there is no digest to
        // send.
        if ((!due && !battle.PveJustEnded) || battle.CrcLast == null)
        {
            return null;
        }

        battle.PveJustEnded = false;
        return new AICommCRC
        {
            Tick = battle.CrcLast.Tick,
            CrcEconomic = battle.CrcLast.CrcEconomic,
            CrcTactic = battle.CrcLast.CrcTactic,
        };
    }

    /// <summary>One checksum of all that lives, for diagnosis.</summary>
    public static int calcCRC(Battle battle)
    {
        int[] table = battle.CrcTable;
        // Covers less than calcCRCNew and takes positions with 2 bytes instead of 4, so its result
        // can't be compared with CrcTactic.
        int crc = -1;
        foreach (BattleSide side in battle.SidesOrdered)
        {
            foreach (Unit un in side.Units)
            {
                if (un is { Life: >= 1 })
                {
                    crc = addToCRC(table, crc, un.Id, 4);
                    crc = addToCRC(table, crc, un.Life, 2);
                    crc = addToCRC(table, crc, un.XLogic, 2);
                    crc = addToCRC(table, crc, un.YLogic, 2);
                }
            }

            foreach (Building bu in side.Buildings)
            {
                if (bu is { Life: >= 1 })
                {
                    crc = addToCRC(table, crc, bu.Id, 4);
                    crc = addToCRC(table, crc, bu.Life, 2);
                }
            }
        }

        return crc;
    }

    /// <summary>All that lives as text, for diagnosis.</summary>
    public static StringBuilder calcCRCStr(Battle battle)
    {
        var text = new StringBuilder();
        foreach (BattleSide side in battle.SidesOrdered)
        {
            text.Append($"S {side.Id} U ");
            foreach (Unit un in side.Units)
            {
                if (un is { Life: >= 1 })
                {
                    text.Append($"{un.UnType.Id}/{un.Id}={un.Life}({un.XLogic};{un.YLogic}), ");
                }
            }

            text.Append("B ");
            foreach (Building bu in side.Buildings)
            {
                if (bu is { Life: >= 1 })
                {
                    text.Append($"{bu.BuType.Id}/{bu.Id}={bu.Life}, ");
                }
            }
        }

        return text;
    }

    private static int addEconomy(int[] table, int crc, BattleSide side, CRCInfoSide details)
    {
        details.Gold = side.Gold;
        details.Income = side.Income;
        details.Ensupply = side.EnergySupply;
        details.Endemand = side.EnergyDemand;
        details.Cp = side.Cp;
        details.Cptotal = side.HQUnitsTotal;
        crc = addToCRC(table, crc, side.Gold, 4);
        crc = addToCRC(table, crc, side.Income, 4);
        crc = addToCRC(table, crc, side.EnergySupply, 4);
        crc = addToCRC(table, crc, side.EnergyDemand, 4);
        crc = addToCRC(table, crc, side.Cp, 4);
        crc = addToCRC(table, crc, side.HQUnitsTotal, 4);
        // SyncTestCRC goes into the checksum but not into the details, so a difference in it alone
        // shows no differing figure there.
        return addToCRC(table, crc, side.SyncTestCRC, 4);
    }

    private static int addUnits(int[] table, int crc, BattleSide side, CRCInfoSide details)
    {
        int count = 0;
        foreach (Unit un in side.Units)
        {
            // Empty slots and dead units are skipped, so the details are packed and their
            // positions don't match those in side.Units.
            if (un is not { Life: >= 1 })
            {
                continue;
            }

            // Must come before the access below, as it is told how many entries are needed.
            details.validateUnits(count + 1);
            CRCInfoUnit info = details.Units[count++];
            info.Idee = un.Id;
            info.Type = un.UnType.Type;
            info.Life = un.Life;
            info.X = un.XLogic;
            info.Y = un.YLogic;
            crc = addToCRC(table, crc, info.Idee, 4);
            crc = addToCRC(table, crc, info.Type, 1);
            crc = addToCRC(table, crc, info.Life, 2);
            crc = addToCRC(table, crc, info.X, 4);
            crc = addToCRC(table, crc, info.Y, 4);
            // Who sees the unit is mixed in as one byte but not kept in the details.
            crc = addToCRC(table, crc, collectBooleanArray(un.Visible), 1);
        }

        // Entries from this count on may be left over from an earlier use of the slot, so readers
        // must stop here.
        details.Uncount = count;
        return addToCRC(table, crc, count, 4);
    }

    /// <summary>
    /// Works as addUnits does and continues the same tactical checksum, but without position or
    /// visibility.
    /// </summary>
    private static int addBuildings(int[] table, int crc, BattleSide side, CRCInfoSide details)
    {
        int count = 0;
        foreach (Building bu in side.Buildings)
        {
            if (bu is not { Life: >= 1 })
            {
                continue;
            }

            details.validateBuildings(count + 1);
            CRCInfoBuilding info = details.Buildings[count++];
            info.Idee = bu.Id;
            info.Type = bu.BuType.Type;
            info.Life = bu.Life;
            crc = addToCRC(table, crc, info.Idee, 4);
            crc = addToCRC(table, crc, info.Type, 1);
            crc = addToCRC(table, crc, info.Life, 2);
        }

        details.Bucount = count;
        return addToCRC(table, crc, count, 4);
    }
}
