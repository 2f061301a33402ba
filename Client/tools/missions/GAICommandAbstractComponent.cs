using com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

public delegate void GAICommandComponentDestroyNotifyDelegate(GAICommandAbstractComponent component);

/// <summary>
/// Shows one command of a mission's script to its author. The command belongs to the script; whoever made the component hears
/// when it goes.
/// </summary>
public abstract class GAICommandAbstractComponent : SceneComponent
{
    private const int NoBase = -1, Normal = 0, Hard = 1, Heroic = 2, Confederation = 0, Resistance = 1, Newcomers = 2, BitsOfMask = 8;

    public GAICommand Command { get; set; } = null!;

    /// <summary>Whether its mark is to be drawn now.</summary>
    public bool NeedDraw { get; set; } = true;

    public GAICommandComponentDestroyNotifyDelegate? OnDestroyNotify { get; set; }

    public virtual bool CanDraw => false;

    public virtual Color Color => GAICommandColors.Grey;

    /// <summary>That of the side, in a shade for its base.</summary>
    public virtual Color MainColor => GAIEditorHelper.GetMainColor(0, NoBase);

    public virtual string CommandName => GetType().Name;

    public abstract string ContentFmt { get; }

    public bool CommandEnabled
    {
        get => Command.Enabled != 0;
        set => Command.Enabled = (sbyte)(value ? 1 : 0);
    }

    // A tick keeps the command from running there.
    public bool CommandDifficultyNormal { get => GetDifficultyBit(Normal); set => SetDifficultyBit(Normal, value); }
    public bool CommandDifficultyHard { get => GetDifficultyBit(Hard); set => SetDifficultyBit(Hard, value); }
    public bool CommandDifficultyHeroic { get => GetDifficultyBit(Heroic); set => SetDifficultyBit(Heroic, value); }
    public bool CommandFractConf { get => IsSet(Command.FractSwitch, Confederation); set => Command.FractSwitch = With(Command.FractSwitch, Confederation, value); }
    public bool CommandFractRes { get => IsSet(Command.FractSwitch, Resistance); set => Command.FractSwitch = With(Command.FractSwitch, Resistance, value); }
    public bool CommandFractNew { get => IsSet(Command.FractSwitch, Newcomers); set => Command.FractSwitch = With(Command.FractSwitch, Newcomers, value); }

    public bool GetDifficultyBit(int i) => IsSet(Command.Difficulty, i);

    public void SetDifficultyBit(int i, bool value) => Command.Difficulty = With(Command.Difficulty, i, value);

    /// <summary>Gives a new command its place.</summary>
    public virtual void InitiateDefault(Point2i centre) => Command.SideId = 1;

    protected override void OnDestroyed()
    {
        OnDestroyNotify?.Invoke(this);
        (Command, OnDestroyNotify) = (null!, null);
    }

    private static bool IsSet(sbyte mask, int bit) => bit is >= 0 and < BitsOfMask && (mask >> bit & 1) != 0;

    private static sbyte With(sbyte mask, int bit, bool value) =>
        bit is < 0 or >= BitsOfMask ? mask : (sbyte)(value ? (byte)mask | 1 << bit : mask & ~(1 << bit));
}

/// <summary>What one kind of command shows, in a line for each kind.</summary>
/// <param name="content">Its figures in one line.</param>
/// <param name="baseOf">For commands about one base of their side.</param>
/// <param name="isWhite">It belongs to no side.</param>
/// <param name="main">A colour of its own in place of the side's.</param>
/// <param name="place">Puts a new command on the map.</param>
public abstract class GAICommandComponent<TCommand>(
    string name, Func<TCommand, string> content, Color? color = null, Func<TCommand, int>? baseOf = null, bool isWhite = false,
    Func<TCommand, Color>? main = null, bool draws = false, Action<TCommand, Point2i>? place = null) : GAICommandAbstractComponent
    where TCommand : GAICommand
{
    public new TCommand Command => (TCommand)base.Command;

    public override bool CanDraw => draws;

    public override Color Color => color ?? base.Color;

    public override Color MainColor => isWhite ? base.MainColor : main?.Invoke(Command) ?? GAIEditorHelper.GetMainColor(Command.SideId, baseOf?.Invoke(Command) ?? -1);

    public override string CommandName => name;

    public override string ContentFmt => content(Command);

    public override void InitiateDefault(Point2i centre)
    {
        base.InitiateDefault(centre);
        place?.Invoke(Command, centre);
    }
}

/// <summary>A building that stands on the map.</summary>
public readonly record struct GAIModelSite(int TypeId, int X, int Y, int Angle);

/// <summary>Of a command that puts a building on the map.</summary>
public abstract class GAICommandAbstractModelComponent<TCommand>(
    string name, Func<TCommand, string> content, Func<TCommand, GAIModelSite> model, Action<TCommand, Point2i> place, Func<TCommand, int>? baseOf = null)
    : GAICommandComponent<TCommand>(name, content, GAICommandColors.Yellow, baseOf, draws: true, place: place), IGAIModelComponent
    where TCommand : GAICommand
{
    public GAIModelSite Site => model(Command);
}

public interface IGAIModelComponent
{
    GAIModelSite Site { get; }
}

/// <summary>Where the menu of new commands lists a kind.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class GAICommandAttribute : Attribute
{
    public GAICommandAttribute(Type commandClass, string menuItemName, int menuPriority)
    {
        if (!commandClass.IsSubclassOf(typeof(GAICommand)))
            throw new ArgumentException($"Argument refers to a type that is not a class that inherits from GAICommand (CommandClass = '{commandClass.FullName}')");
        (CommandClass, MenuItemName, MenuPriority) = (commandClass, menuItemName, menuPriority);
    }

    public Type CommandClass { get; }

    public string MenuItemName { get; }

    public int MenuPriority { get; }
}

internal static class GAICommandColors
{
    public static readonly Color Grey = new(0.8f, 0.8f, 0.8f), Orange = new(1, 0.5f, 0), Vermilion = new(1, 0.2f, 0), Amber = new(1, 0.6f, 0),
        Yellow = new(1, 0.92156863f, 0.015686275f), Lime = new(0.4f, 1, 0.4f), Mint = new(0.7f, 1, 0.7f), Leaf = new(0.2f, 0.8f, 0.2f),
        Green = new(0, 0.7f, 0), Pine = new(0, 0.5f, 0.3f), Cyan = new(0, 1, 1), Lilac = new(0.6f, 0.6f, 1), Magenta = new(1, 0, 1),
        Pink = new(1, 0.5f, 0.5f), Red = new(1, 0, 0), Crimson = new(0.7f, 0, 0);
}
