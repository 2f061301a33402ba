/*
 * Draws a side's progress as a bar with a thumb, and adds arrows for the flag race or a text label
 * for a quest. Initiate sets colours and amount and empties the bar; SetPosition then records a
 * target through MoveTo, and the frame update glides the bar there until the next tick. Position
 * therefore holds the new value at once, while the drawn bar lags behind it.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.progressBar;

/// <summary>A side's progress towards an amount. A new value glides in during the rest of its tick.</summary>
public abstract class GUIBattleProgressBar : SceneComponent
{
    private const int AtRest = -1;

    [FromTemplate] private UIProgressBar m_bar = null!;
    [FromTemplate] private int m_width;
    [FromTemplate] private bool m_isRight;
    [FromTemplate] private Transform m_anchor = null!;
    [FromTemplate] private UIWidget m_thumb = null!;

    private float m_progressPrev;
    /// <summary>
    /// The tick at which the glide ends, or AtRest when there is nothing to move and updates return
    /// early.
    /// </summary>
    private int m_tick = AtRest;

    public int Position { get; private set; }

    protected int Amount { get; private set; }

    protected void Initiate(ClientBattleSide side, int amount)
    {
        (Amount, Position, m_tick) = (amount, 0, AtRest);
        m_bar.Foreground!.Color = side.Appearance.ProgressBarColor;
        m_thumb.Color = side.Appearance.ProgressBarThumbColor;
        Place(0);
    }

    /// <summary>
    /// The glide starts from what is drawn now, so a value that arrives in the middle of a glide
    /// causes no jump.
    /// </summary>
    protected void MoveTo(int position) => (Position, m_progressPrev, m_tick) = (position, m_bar.Value, BattleTimeUtils.Tick + 1);

    protected override void OnUpdate()
    {
        if (m_tick == AtRest)
            return;
        // Position 30 of 120 gives 0.25. An amount of 0 divides by 1 instead, and positions beyond
        // the amount stop at a full bar.
        float target = Math.Clamp((float)Position / Math.Max(Amount, 1), 0, 1);
        if (BattleTimeUtils.Tick >= m_tick)
            m_tick = AtRest;
        Place(m_tick == AtRest ? target : MathEx.Lerp(m_progressPrev, target, BattleTimeUtils.DeltaTime));
    }

    private void Place(float progress)
    {
        m_bar.Value = progress;
        m_anchor.SceneObject.SetActive(progress > 0);
        // A right-hand bar is mirrored: with a width of 200 and progress 0.25 the anchor stands at
        // 150 instead of 50.
        m_anchor.LocalPosition = new((m_isRight ? 1 - progress : progress) * m_width, 0, 0);
    }
}

/// <summary>An alliance's points in the race for the flags, with an arrow for each point that it gains a step.</summary>
public class GUIBattleProgressBarFlags : GUIBattleProgressBar
{
    [FromTemplate] private UIGrid m_grid = null!;
    [FromTemplate] private UIWidget m_arrowPrefab = null!;

    private readonly Stack<SceneObject> m_arrows = [];

    public int Velocity => m_arrows.Count;

    public new void Initiate(ClientBattleSide side, int amount)
    {
        base.Initiate(side, amount);
        // Old arrows go before the prefab gets its new colour, so none in the former side's colour
        // remain.
        ShowArrows(0);
        m_arrowPrefab.Color = side.Appearance.ProgressBarArrowColor;
    }

    public void SetPosition(int position, int velocity)
    {
        MoveTo(position);
        ShowArrows(Math.Max(velocity, 0));
    }

    private void ShowArrows(int count)
    {
        // Compared before the loops change the stack; the |= keeps a layout request that is
        // already pending.
        m_grid.RepositionNext |= count != m_arrows.Count;
        while (m_arrows.Count > count)
            SceneObject.Destroy(m_arrows.Pop());
        while (m_arrows.Count < count)
        {
            m_arrows.Push(LoomTools.AddChild(m_grid.SceneObject, m_arrowPrefab.SceneObject)!);
            m_arrows.Peek().SetActive(true);
        }
    }
}

/// <summary>The counter of a side's quest.</summary>
public class GUIBattleProgressBarSide : GUIBattleProgressBar
{
    [FromTemplate] private UILabel m_label = null!;

    private int m_headerId, m_hintId;
    private bool m_showValue, m_valueHint;

    public ClientBattleSide? Side { get; private set; }

    public void Initiate(ClientBattleSide side, int amount, int headerId, int hintId, bool showValue, bool valueHint)
    {
        (Side, m_headerId, m_hintId, m_showValue, m_valueHint) = (side, headerId, hintId, showValue, valueHint);
        SceneObject.SetActive(true);
        Initiate(side, amount);
        SetPosition(0);
    }

    public void CopyFrom(GUIBattleProgressBarSide other)
    {
        // Initiate empties the bar and sets the position to 0, so the other's position has to
        // follow, and the copy glides up from zero. The other bar must still have its side.
        Initiate(other.Side!, other.Amount, other.m_headerId, other.m_hintId, other.m_showValue, other.m_valueHint);
        SetPosition(other.Position);
    }

    public void SetPosition(int position)
    {
        MoveTo(position);
        string header = Texts.Get(m_headerId);
        m_label.Text = m_showValue ? $"{header} {Position}/{Amount}" : header;
    }

    public void Hide()
    {
        Side = null;
        SceneObject.SetActive(false);
    }

    public void SetX(float x) => Transform.LocalPosition = Transform.LocalPosition with { X = x };

    public void SetLabelAlignment(TextAlignment alignment) => m_label.Alignment = alignment;

    public void OnClick() => Hud.ShowHint($"{Texts.Get(m_headerId)}\n{(m_valueHint ? $"{Position} / {Amount}\n" : "")}{Texts.Get(m_hintId)}");
}
