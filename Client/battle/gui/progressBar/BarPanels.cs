/*
 * Drives the progress bars in the battle's top panel: a pair for the race for the flags, and one
 * or two quest counters. Both panels derive from a base that ties their visibility to having bars
 * and to the battle screen's switcher, and has the top table laid out again whenever that is
 * evaluated. Show fills the bars and ends by reporting that there are some, UpdateBar hands them
 * new positions, and Hide takes them away. Show must come first, since updating a bar that isn't
 * shown throws.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.progressBar;

/// <summary>Stands in the top panel while it has bars and the mission lets them show.</summary>
public abstract class GUIBattleProgressBarPanel : SceneComponent
{
    /// <summary>
    /// Doubles as the flag for having bars and as the screen whose event has to be left again, so
    /// the two can't disagree.
    /// </summary>
    private BattleScreen? m_screen;

    protected bool HasBars => m_screen != null;

    protected void SetHasBars(bool hasBars)
    {
        // Leaving first keeps a repeated call from subscribing twice. The handler is called
        // directly at the end to apply the switcher's present state without waiting for a change.
        Unsubscribe();
        if (hasBars)
            (m_screen = Hud.Screen).OnUISwitcherChanged += OnUISwitcherChanged;
        OnUISwitcherChanged(Hud.Screen.UISwitcher);
    }

    protected override void OnDestroyed() => Unsubscribe();

    private void Unsubscribe()
    {
        if (m_screen != null)
            m_screen.OnUISwitcherChanged -= OnUISwitcherChanged;
        m_screen = null;
    }

    private void OnUISwitcherChanged(BattleUISwitcher switcher)
    {
        if (this == null)
            return;
        SceneObject.SetActive(HasBars && switcher.PanelProgressBars);
        Hud.GUI2D.TopPanelTable.Reposition();
    }
}

/// <summary>The race for the flags; the own alliance has the first bar.</summary>
public class GUIBattleProgressBarFlagsReconstructor : GUIBattleProgressBarPanel
{
    private const int RulesText = 363, PointsText = 364;

    [FromTemplate] private GUIBattleProgressBarFlags m_bar1 = null!;
    [FromTemplate] private GUIBattleProgressBarFlags m_bar2 = null!;
    [FromTemplate] private AnimationOnceRunner m_effect = null!;

    private GUIBattleProgressBarFlags[] m_bars = [];
    private int m_amount, m_hintPosition;
    private string m_hintText = "";

    public void Show(int amount, ClientBattleSide side1, ClientBattleSide side2)
    {
        (m_amount, m_hintPosition) = (amount, int.MinValue);
        // Index 0 belongs to side1 and index 1 to side2, whichever widget they use. If side1 is an
        // enemy, position1 later goes to m_bar2.
        m_bars = BattleEntityUtils.IsAllySide(side1) ? [m_bar1, m_bar2] : [m_bar2, m_bar1];
        m_bars[0].Initiate(side1, amount);
        m_bars[1].Initiate(side2, amount);
        m_effect.Hide();
        SetHasBars(true);
    }

    public void UpdateBar(int position1, int position2, int velocity1, int velocity2)
    {
        if (!HasBars)
            throw new ObjectDisposedException(nameof(m_bars));
        m_bars[0].SetPosition(Math.Clamp(position1, 0, m_amount), velocity1);
        m_bars[1].SetPosition(Math.Clamp(position2, 0, m_amount), velocity2);
    }

    public void Hide() => SetHasBars(false);

    public void FlagCapture(ClientFlag flag)
    {
        if (SceneObject.ActiveInHierarchy && flag.Side is { } owner && !BattleEntityUtils.IsAllySide(owner))
            m_effect.Show();
    }

    public void OnClick() => Hud.Screen.GUIHint.Show(HintText);

    private string? HintText()
    {
        // Show resets the remembered position to int.MinValue, which no clamped position equals,
        // so the text is rebuilt with the new amount.
        if (Hud.Changed(ref m_hintPosition, m_bar1.Position))
            m_hintText = Texts.Format(PointsText, m_hintPosition, m_amount) + "\n" + Texts.Get(RulesText);
        return HasBars ? m_hintText : null;
    }
}

/// <summary>The quest counters of one or two sides; an ally's stands on the left.</summary>
public class GUIBattleProgressBarSideReconstructor : GUIBattleProgressBarPanel
{
    [FromTemplate] private GUIBattleProgressBarSide m_bar1 = null!;
    [FromTemplate] private GUIBattleProgressBarSide m_bar2 = null!;

    /// <summary>Where the first bar stands alone, and beside the second.</summary>
    [FromTemplate] private float m_bar1X1, m_bar1X2;

    public void Show(ClientBattleSide side, int amount, int header, int hint, bool showValue, bool valueHint)
    {
        SCDebug.Assert(m_bar2.Side == null);
        // An enemy shown first takes m_bar1; when an ally follows, the enemy is copied to m_bar2
        // and the ally gets m_bar1.
        bool takesFirst = m_bar1.Side == null || BattleEntityUtils.IsAllySide(side);
        if (takesFirst && m_bar1.Side != null)
            m_bar2.CopyFrom(m_bar1);
        (takesFirst ? m_bar1 : m_bar2).Initiate(side, amount, header, hint, showValue, valueHint);
        LayOut();
    }

    public void UpdateBar(ClientBattleSide side, int position) => BarOf(side).SetPosition(position);

    public void Hide(ClientBattleSide side)
    {
        BarOf(side).Hide();
        // The second bar still has a side only if the first was the one hidden, so it moves up.
        // This keeps m_bar1 filled whenever there is a bar, which LayOut relies on.
        if (m_bar2.Side != null)
            m_bar1.CopyFrom(m_bar2);
        m_bar2.Hide();
        LayOut();
    }

    private GUIBattleProgressBarSide BarOf(ClientBattleSide side) =>
        m_bar1.Side == side ? m_bar1 : m_bar2.Side == side ? m_bar2 : throw new KeyNotFoundException($"The key is not found in the dictionary (key='{side}').");

    private void LayOut()
    {
        bool isAlone = m_bar2.Side == null;
        m_bar1.SetX(isAlone ? m_bar1X1 : m_bar1X2);
        m_bar1.SetLabelAlignment(isAlone ? TextAlignment.Center : TextAlignment.Right);
        m_bar2.SetLabelAlignment(TextAlignment.Left);
        SetHasBars(m_bar1.Side != null);
    }
}
