/*
 * Turns files of versions 1 and 2 into the same ReplayFile that the current version gives. ReadOld
 * goes through header, map data, battle and orders strictly in the order in which they lie in the
 * file, since each read moves the buffer on. In version 1 both blocks are the file itself, one
 * part following the other; in version 2 ReadBlocks first cuts the body into two buffers of its
 * own. ReadOrders then fills the replay tick by tick.
 */
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages;
using static com.stonecrow.serialization.SimpleDeserializer;
using static com.stonecrow.vyr.scenes.battle.logicservice.AICommandLogConsts;

namespace com.stonecrow.vyr.scenes.battle.logicservice;

// Versions 1 and 2, which are only read: a block with the battle, then one with the orders.
public sealed partial record ReplayFile
{
    private const int HeaderLengthOfVersion1 = 20, UnusedHeaderBytes = 11;
    private const int BattleBlockLengthMax = 2_162_688, OrderBlockLengthMax = 2_097_152, OrderLengthMax = 262_144, OrdersOfTickMax = 999;
    private const int LastCodecWithoutIdentities = 4219;

    private static ReplayFile ReadOld(IClientBuffer file, ClientByteBuffer header, int version)
    {
        var codecVersion = deserializeInt(header);
        deserializeInt(header);
        // One byte here, whereas the current version has a short.
        var flags = (AICommandLogFlags)header.ReadByte();
        var replay = new BattleReplay { CommandsAtTicks = [] };
        // The -1 is never used as a count: version 1 doesn't state one and is read until its data
        // ends.
        var (battleBlock, orderBlock, recordCount) = version == FileVersion1 ? (file, file, -1) : ReadBlocks(file, header, flags, replay);

        (replay.MapRotation, replay.MapPrefabFilename, replay.MinimapTextureFilename) = Stage("AICommandLogReader::Error while reading of prefabs",
            () => (deserializeInt(battleBlock), deserializeString(battleBlock) ?? "", deserializeString(battleBlock) ?? ""));
        var isOrdinal = flags.HasFlag(AICommandLogFlags.UseOrdinalContext);
        var manager = isOrdinal || codecVersion > LastCodecWithoutIdentities
            ? CreateManager(isOrdinal)
            : ThreadSafeSerializationManager.Create(CreatePartialContext());
        (replay.SideId, replay.Battle) = Stage("AICommandLogReader::Error while reading of battle", () =>
            (deserializeInt(battleBlock), ReadBattle(battleBlock, manager)));
        // The script lies between battle and orders, so it has to be read before ReadOrders can
        // start at the right place.
        var script = version == FileVersion1 ? Stage("AICommandLogReader::Error while reading of gai", () => deserializeLongString(file)?.Value) : null;
        replay = Stage("AICommandLogReader::Unhandled error while reading of AI log file", () => ReadOrders(orderBlock, recordCount, version, manager, replay));
        return new(replay, version, flags, 0, script);
    }

    private static (IClientBuffer Battle, IClientBuffer Orders, int RecordCount) ReadBlocks(
        IClientBuffer file, ClientByteBuffer header, AICommandLogFlags flags, BattleReplay replay)
    {
        // Together with the 9 bytes that ReadOld has taken, this skips to byte 20 of the header.
        Take(header, UnusedHeaderBytes);
        replay.LastTick = deserializeInt(header);
        var unpackedLength = deserializeInt(header);
        var battleLength = Limit(deserializeInt(header), BattleBlockLengthMax, "blockData");
        var orderLength = Limit(deserializeInt(header), OrderBlockLengthMax, "blockAIComm");
        var body = flags.HasFlag(AICommandLogFlags.Zipped) ? Inflate(file, Limit(unpackedLength, BattleBlockLengthMax + OrderBlockLengthMax, "body")) : file;
        // The order of evaluation matters: the battle is cut off first, the orders follow it, and
        // the record count is the header's next int.
        return (Take(body, battleLength), Take(body, orderLength), deserializeInt(header));
    }

    private static Battle ReadBattle(IClientBuffer block, ThreadSafeSerializationManager manager)
    {
        var coded = Take(block, Limit(deserializeInt(block), BattleLengthMax, "battle"));
        var battle = manager.DeserializeEntity<Battle>(coded, Logger);
        // The battle has to use up exactly the bytes that its length announced.
        SCDebug.Assert(coded.DataAvailable == 0);
        return battle;
    }

    private static BattleReplay ReadOrders(IClientBuffer block, int recordCount, int version, ThreadSafeSerializationManager manager, BattleReplay replay)
    {
        // Version 1 has the last tick in front of the orders; for version 2 it came from the
        // header.
        if (version == FileVersion1)
        {
            replay.LastTick = deserializeInt(block);
            deserializeInt(block);
        }
        var previousTick = -1;
        for (var record = 0; version == FileVersion1 ? block.DataAvailable > 0 : record < recordCount; record++)
        {
            var (tick, count) = (deserializeInt(block), deserializeInt(block));
            /// <summary>
            /// Ticks must rise strictly. Starting from -1 lets tick 0 pass; after tick 5, another 5
            /// is refused.
            /// </summary>
            if (tick <= previousTick)
                throw new SCException($"AICommandLogReader::nextTick={tick} <= prevTick={previousTick}");
            if (count is < 0 or > OrdersOfTickMax)
                throw new SCException($"AICommandLogReader::Invalid count of the AI commands (tick={tick}, count={count})");
            previousTick = tick;
            /// <summary>
            /// A record without orders adds no entry but still counts for the last tick: with 850
            /// in the file and an empty record at 900, LastTick becomes 900. The spread reads the
            /// orders at once and in file order.
            /// </summary>
            if (count > 0)
                replay.CommandsAtTicks.Add(
                    new AICommandsAtTick { Tick = tick, Commands = [.. Enumerable.Range(0, count).Select(_ => ReadOrder(block, manager))] });
        }
        replay.LastTick = Math.Max(replay.LastTick, previousTick);
        return replay;
    }

    private static Message ReadOrder(IClientBuffer block, ThreadSafeSerializationManager manager)
    {
        var (length, type) = (deserializeInt(block), deserializeInt(block));
        // Cutting the order out keeps its decoding from running into the next one.
        var coded = Take(block, Limit(length, OrderLengthMax, "AI command"));
        return Stage("AICommandLogReader::Error while deserializing of the AI command", () => manager.DeserializeMessage(type, coded, Logger));
    }
}
