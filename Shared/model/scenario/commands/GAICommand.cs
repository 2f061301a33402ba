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
        if (!battle.Sides.ContainsKey(SideId))
        {
            throw new StoneCrowGAIException("Invalid sideId = " + SideId);
        }

        if ((byte)Enabled > 1)
        {
            throw new StoneCrowGAIException("Invalid enabled = " + Enabled);
        }

        if (Delay < -1)
        {
            throw new StoneCrowGAIException("Invalid delay = " + Delay);
        }

        return -1;
    }

    public virtual void execute(Battle battle) => throw new NotImplementedException();

    /// <summary>A copy that a battle may change; a class with arrays of records copies these as well.</summary>
    public virtual GAICommand cloneMe() => (GAICommand)MemberwiseClone();

    public override string ToString() => GetType().Name + "{delay=" + Delay + ", sideId=" + SideId + "} ";
}
