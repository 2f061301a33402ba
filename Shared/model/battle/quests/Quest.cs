/*
 * Carries the data of one quest: Mission selects the condition, Amount is its measure, and State
 * holds one of the STATE_ values. BattleAct.checkQuest judges it and rewrites its state, timer and
 * evacuation zone.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>A task of a side or an alliance in a mission.</summary>
public sealed partial class Quest : StoneCrowSerializable
{
    public const sbyte OBLIGATORY_OPTIONAL = 0;
    public const sbyte OBLIGATORY_WIN_INCLUSIVE = 1;
    public const sbyte OBLIGATORY_WIN_EXCLUSIVE = 2;
    public const sbyte OBLIGATORY_TUTORIAL = 10;
    public const sbyte OBLIGATORY_QUEST = 20;
    public const sbyte STATE_PROGRESS = 0;
    public const sbyte STATE_COMPLETE = 1;
    public const sbyte STATE_FAILED = 2;

    public int Amount { get; set; }
    public BattleTimer BattleTimer { get; set; }
    public Counter Counter { get; set; }
    public Evacuation Evacuation { get; set; }
    public GatherArea Gather { get; set; }
    /// <summary>
    /// From this tick on the quest is judged complete, whatever its condition says.
    /// </summary>
    public int GoOn { get; set; }
    public int GoOnFail { get; set; }
    public int GoTo { get; set; } = -1;
    public int GoToFail { get; set; }
    public int Id { get; set; }
    public int Mission { get; set; }
    public QuestDynamics Objects { get; set; }
    public sbyte Obligatory { get; set; }
    public bool Repeatable { get; set; }
    public BattleSide Side { get; set; }
    public sbyte State { get; set; }
    /// <summary>
    /// The number of ticks for which the condition must hold; at 0 the outcome becomes the state at
    /// once.
    /// </summary>
    public int Timer { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
