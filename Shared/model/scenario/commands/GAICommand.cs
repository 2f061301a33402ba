using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public abstract partial class GAICommand : StoneCrowSynthetic, StoneCrowSerializable
{
    /// <summary>The answer of <see cref="checkBase"/> that stands for no base.</summary>
    public const sbyte NO_BASE = 10;

    public abstract int EntityType { get; }

    public sbyte Configuration { get; set; }
    public sbyte Difficulty { get; set; }
    public sbyte Enabled { get; set; } = 1;
    public sbyte FractSwitch { get; set; }
    public int Delay { get; set; }
    public int SideId { get; set; }

    /// <summary>The author's note.</summary>
    [SerializationIgnore]
    public string Comment { get; set; } = "";

    /// <summary>The command opens a section that jumps can name.</summary>
    public virtual bool Markup => false;

    public virtual bool Markupend => false;
    public virtual bool TutorialBegin => false;

    /// <summary>1 where a loop starts, -1 where it ends.</summary>
    public virtual int LoopValue => 0;

    /// <summary>The computer base that the command belongs to; it is passed over while that base is dead.</summary>
    public virtual sbyte checkBase() => NO_BASE;

    /// <summary>
    /// Checks the command against the battle. Returns the number of the computer base it refers to, or -1.
    /// </summary>
    public virtual int verifyVariables(Battle battle)
    {
        GAICheck.that(battle.Sides.ContainsKey(SideId), "Invalid sideId = ", SideId);
        GAICheck.that(Enabled is 0 or 1, "Invalid enabled = ", Enabled);
        GAICheck.that(Delay >= -1, "Invalid delay = ", Delay);
        return -1;
    }

    /// <summary>What the command does when the script comes to it.</summary>
    public abstract void execute(Battle battle);

    /// <summary>A copy that a battle may change; a class with arrays of records copies these as well.</summary>
    public virtual GAICommand cloneMe() => (GAICommand)MemberwiseClone();

    public override string ToString() => GetType().Name + "{delay=" + Delay + ", sideId=" + SideId + "} ";

    /// <summary>A mission tells its views everything; in other battles a command is for the view of its side only.</summary>
    protected bool concernsView(Battle battle) => battle.Pve || SideId == battle.OwnSide.Id;

    /// <summary>The types of the side that a list names; an absent list names none.</summary>
    protected List<T> findTypes<T>(Battle battle, OrderedDictionary<int, T> known, int[] ids)
        where T : Prototype
    {
        var types = new List<T>();
        foreach (int id in ids ?? [])
        {
            types.Add(BattleAct.getEntity(battle, known, id, battle.Sides[SideId]));
        }

        return types;
    }

    /// <summary>A counter of the side; one that the script never made is reported and absent.</summary>
    protected Counter findCounter(Battle battle, int id)
    {
        if (!battle.Sides[SideId].Counters.TryGetValue(id, out Counter counter))
        {
            battle.Logger.error($"{this}finds no counter {id}");
        }

        return counter;
    }

    /// <summary>A base of the computer opponent; one that it doesn't have is reported and absent.</summary>
    protected GAIInfoBase findBase(Battle battle, sbyte baseNo)
    {
        List<GAIInfoBase> bases = battle.Info.Bases;
        if (baseNo >= 0 && baseNo < bases.Count)
        {
            return bases[baseNo];
        }

        battle.Logger.logToFile(
            $"{GetType().Name} not find GAIInfoBase with base : {baseNo},sideId : {SideId}info length : {bases.Count}");
        return null;
    }

    /// <summary>The cell that an earlier command passes on, if the script asks for it and there is one, else the given one.</summary>
    protected static Offset placeOf(Battle battle, int x, int y)
    {
        bool passed = battle.PassCoordState is Battle.PASS_COORD_READ or Battle.PASS_COORD_WRITE;
        return passed && BattleAct.getCoordSaved(battle, battle.PassCoordCurr) is { } saved ? saved : new Offset(x, y);
    }
}
