/*
 * Plays back the orders of a recorded battle. The constructor parses the whole file, copies the
 * battle and map data into the two info objects and queues the records; Read then hands out the
 * record of the tick it is asked for. Read has to be called with rising ticks and must not skip
 * one that has a record. The base class does nothing, so AICommandLogReaderEmpty can stand in
 * where nothing is replayed.
 */
using System.IO;

namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>Recorded orders, handed out tick by tick.</summary>
public abstract class AbstractAICommandLogReader
{
    public virtual bool Enabled => false;

    public virtual void Read(List<AIComm> commands, int tick)
    {
    }

    /// <summary>All that haven't been handed out yet.</summary>
    public virtual void GetAllCommands(List<AIComm> commands)
    {
    }

    public virtual void Close()
    {
    }
}

public sealed class AICommandLogReaderEmpty : AbstractAICommandLogReader;

/// <summary>Reads a whole replay at once and fills the two records of the start from it.</summary>
public sealed class AICommandLogReader : AbstractAICommandLogReader
{
    /// <summary>
    /// Kept in file order, which must rise by tick, with one record for a tick as
    /// AICommandLogWriter writes them.
    /// </summary>
    private readonly Queue<AICommandsAtTick> m_commandsAtTicks;

    /// <summary>
    /// Reads the file that AICommandLogWriter saves under its fixed name.
    /// </summary>
    public AICommandLogReader(InitializationBattleInfo battleInfo, InitializationBattleMapInfo mapInfo)
        : this(Open(AICommandLogWriter.FileName), battleInfo, mapInfo)
    {
    }

    public AICommandLogReader(IClientBuffer buffer, InitializationBattleInfo battleInfo, InitializationBattleMapInfo mapInfo)
    {
        const string oldMapFolder = "Resources/data/maps/";
        var file = ReplayFile.Read(buffer);
        var replay = file.Replay;
        Flags = file.Flags;
        // A missing list counts as empty, and OfType drops null records.
        m_commandsAtTicks = new((replay.CommandsAtTicks ?? []).OfType<AICommandsAtTick>());
        mapInfo.MapRotation = Util3d.NormalizeAngle360(replay.MapRotation);
        mapInfo.MapPrefabFilename = MissionUtils.CorrectMapFilename(replay.MapPrefabFilename ?? "", oldMapFolder);
        mapInfo.MinimapTextureFilename = MissionUtils.CorrectMapFilename(replay.MinimapTextureFilename ?? "", oldMapFolder);
        mapInfo.Difficulty = (ClientBattleDifficulty)replay.Battle.Difficulty;
        (battleInfo.Battle, battleInfo.SideId, battleInfo.GaiContent) = (replay.Battle, replay.SideId, file.GaiContent);
        // Takes the later of the last recorded tick and LastTick: records at 3 and 9 with LastTick
        // 12 give 12. The appended value also keeps Max from failing when there are no records.
        battleInfo.ReproductionLastTick = m_commandsAtTicks.Select(record => record.Tick).Append(replay.LastTick).Max();
        SCDebug.Info($"AICommandLogReader::fileVersion={file.FileVersion}, flags=[{Flags}], logicVersion={file.LogicVersion}, "
            + $"tick={battleInfo.ReproductionLastTick}, commandTickCount={m_commandsAtTicks.Count}");
    }

    public override bool Enabled => true;

    public AICommandLogFlags Flags { get; }

    public static int GetReplayLogicVersion(IClientBuffer buffer) => ReplayFile.ReadLogicVersion(buffer);

    /// <summary>
    /// Loads the file into memory, so no handle stays open and Close has nothing to release. A
    /// missing file is an IOException and is wrapped as well; exceptions of other kinds pass
    /// through unchanged.
    /// </summary>
    public static ClientByteBuffer Open(string fileName)
    {
        try
        {
            var bytes = File.ReadAllBytes(fileName);
            return new(bytes, bytes.Length);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new AICommandLoggerException($"AICommandLogReader::Unable to open of AI log file for reading (fileName='{fileName}')", error);
        }
    }

    public override void Read(List<AIComm> commands, int tick)
    {
        const string missed = "AICommandLogReader::Invalid required tick";
        // With the next record at tick 7, calls for 5 and 6 add nothing and leave it in the queue.
        if (!m_commandsAtTicks.TryPeek(out var next) || next.Tick > tick)
            return;
        // The record's tick has been passed over, so its orders can't be carried out in time: a
        // record for 7 still queued at tick 8 ends the replay with an exception.
        if (next.Tick < tick)
            throw new AICommandLoggerException($"{missed} (aiCommandsAtTick.Tick={next.Tick}, tick={tick})", missed);
        commands.AddRange(OrdersOf(m_commandsAtTicks.Dequeue()));
        if (m_commandsAtTicks.Count == 0)
            SCDebug.Debug("AICommandLogReader::Reproduction of AI Log has been completed!");
    }

    /// <summary>
    /// Leaves the queue as it is, so Read would still hand out the same orders afterwards.
    /// </summary>
    public override void GetAllCommands(List<AIComm> commands) => commands.AddRange(m_commandsAtTicks.SelectMany(OrdersOf));

    private static IEnumerable<AIComm> OrdersOf(AICommandsAtTick record) => (record.Commands ?? []).OfType<AIComm>();
}
