/*
 * Collects a battle's orders in memory and writes them as one replay file on Close. The start data
 * is taken when the writer is created; after that the ticks must not fall, and orders given for
 * the same tick join one record. That keeps the records in the rising order on which
 * AICommandLogReader relies. The base class does nothing, so AICommandLogWriterEmpty can be used
 * where nothing is recorded.
 */
using System.IO;

namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>Hears of every tick and of the orders that were executed in it.</summary>
public abstract class AbstractAICommandLogWriter
{
    public virtual void SetLogicVersion(int version)
    {
    }

    public virtual void Write(List<AIComm> commands, int tick)
    {
    }

    public virtual void Write(int tick)
    {
    }

    public virtual void Close()
    {
    }
}

public sealed class AICommandLogWriterEmpty : AbstractAICommandLogWriter;

/// <summary>Records a battle from before its first tick, and saves it when it is closed.</summary>
public sealed class AICommandLogWriter(InitializationBattleInfo battleInfo, InitializationBattleMapInfo mapInfo, bool useOrdinalContext)
    : AbstractAICommandLogWriter
{
    public const string PathName = "AI Logger";

    /// <summary>
    /// Filled from both info objects at construction, so the writer has to exist before the battle
    /// moves on from its starting state. LastTick -1 stands for no tick heard of yet.
    /// </summary>
    private readonly BattleReplay m_replay = new()
    {
        Battle = SerializationHelpers.CopyEntity(battleInfo.Battle, AICommandLogConsts.BodyLengthDefault, AICommandLogConsts.BattleLengthMax),
        MapRotation = mapInfo.MapRotation, MapPrefabFilename = mapInfo.MapPrefabFilename, MinimapTextureFilename = mapInfo.MinimapTextureFilename,
        SideId = battleInfo.SideId, LastTick = -1, CommandsAtTicks = [],
    };

    private AICommandsAtTick? m_currentCommandsAtTick;
    /// <summary>
    /// Goes into the file at Close, so it may be set at any time before that; otherwise 0 is saved.
    /// </summary>
    private int m_logicVersion;
    private bool m_isOpen = true;

    public static string FileName => Path.Combine(Folders.Data, PathName, "new.log");

    public override void SetLogicVersion(int version) => m_logicVersion = version;

    public override void Write(List<AIComm> commands, int tick)
    {
        // Checks the tick first, so that a refused one leaves no record behind.
        Write(tick);
        // Two calls for tick 7 fill one record. An empty list also creates a record if the tick
        // has none.
        if (m_currentCommandsAtTick?.Tick != tick)
            m_replay.CommandsAtTicks.Add(m_currentCommandsAtTick = new() { Tick = tick, Commands = [] });
        m_currentCommandsAtTick.Commands.AddRange(commands);
    }

    public override void Write(int tick)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(tick);
        // The same tick may come again, since both overloads can report it; going back would break
        // the order of the records.
        if (tick < m_replay.LastTick)
            throw new SCException($"AICommandLogWriter::nextTick={tick} < prevTick={m_replay.LastTick}", "AICommandLogWriter::nextTick < prevTick");
        m_replay.LastTick = tick;
    }

    public override void Close()
    {
        if (!m_isOpen)
            return;
        // Cleared before saving, so a second Close does nothing, even after a failed attempt.
        m_isOpen = false;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(FileName)!);
            // Replaces the recording that was saved there before.
            File.WriteAllBytes(FileName, ReplayFile.Write(m_replay, m_logicVersion, useOrdinalContext));
        }
        catch (Exception error)
        {
            throw new AICommandLoggerException("AICommandLogWriter::Error while writing of replay", error);
        }
    }
}
