namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>The circle around a tree's model, with the lines that leave it. A running research of the type fills it.</summary>
public sealed class GUIMainUpgradeCircleAnchor : SceneComponent
{
    [FromTemplate] private GUIMainUpgradeLinesController m_linesController = null!;
    [FromTemplate] private UISprite gauge = null!;

    private NewUpgradeLevel? m_research;

    /// <param name="research">Null while none of the type runs.</param>
    public void Initiate(NewUpgradeLevel? research) => m_research = research;

    public void HighlightSlot(int slot) => m_linesController.SelectSlot(slot);

    public void ClearAllHighlights() => m_linesController.ResetAllLines();

    protected override void OnUpdate() => gauge.FillAmount = m_research == null ? 0 : UpgradesHelper.PartDone(m_research);
}

/// <summary>Leads the eye from the model to the slots. That of the chosen one is bright.</summary>
public sealed class GUIMainUpgradeLinesController : SceneComponent
{
    private const float Chosen = 1, BesideChosen = 0.1f, Usual = 0.3f;
    private const float UsualHeight = 720;

    /// <summary>By slot.</summary>
    [FromTemplate] private GUIMainUpgradePolyLine[] m_polyLines = null!;

    public void SelectSlot(int slot)
    {
        foreach (var (index, line) in m_polyLines.Index())
            line.SetAlpha(index == slot ? Chosen : BesideChosen);
    }

    public void ResetAllLines() => Array.ForEach(m_polyLines, line => line.SetAlpha(Usual));

    protected override void OnEnabled()
    {
        Display.Resized += Fit;
        Fit();
    }

    protected override void OnDisabled() => Display.Resized -= Fit;

    /// <summary>The slots lie at the page's foot, the model in the middle of what is left above them.</summary>
    private void Fit() => Array.ForEach(m_polyLines, line => line.SetOffset((int)(UIRoot.Main!.ActiveHeight - UsualHeight) / 2));
}

/// <summary>The end at the slot, and the line that joins it to the circle.</summary>
public sealed class GUIMainUpgradePolyLine : SceneComponent
{
    /// <summary>The end, and the line.</summary>
    [FromTemplate] private UISprite[] m_lines = null!;

    /// <summary>Where lines leave the circle.</summary>
    [FromTemplate] private int m_radius;

    private Transform m_line0Transform = null!, m_line1Transform = null!;

    /// <summary>Where the end lies in the usual window.</summary>
    private Vector3 m_horizontalLine;

    public void SetAlpha(float alpha) => Array.ForEach(m_lines, piece => piece.Alpha = alpha);

    /// <param name="offset">How much further down the slot lies than in the usual window.</param>
    public void SetOffset(int offset)
    {
        m_line0Transform.LocalPosition = m_horizontalLine with { Y = m_horizontalLine.Y - offset };
        RecalculateLine();
    }

    protected override void OnCreated()
    {
        (m_line0Transform, m_line1Transform) = (m_lines[0].Transform, m_lines[1].Transform);
        m_horizontalLine = m_line0Transform.LocalPosition;
    }

    private void RecalculateLine()
    {
        var end = m_line0Transform.LocalPosition;
        var length = end.Length();
        m_line1Transform.LocalPosition = end * (m_radius / length);
        m_line1Transform.LocalEulerAngles = new(0, 0, MathF.Atan2(end.Y, end.X) * 180 / MathF.PI);
        m_lines[1].Width = Math.Max(0, (int)length - m_radius);
    }
}
