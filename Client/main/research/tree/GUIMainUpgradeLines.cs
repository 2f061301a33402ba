namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>Leads the eye from the model in the middle of a tree to its slots. That of the chosen one is bright.</summary>
public sealed class GUIMainUpgradeLinesController : SceneComponent
{
    private const float Chosen = 1, BesideChosen = 0.1f, Usual = 0.3f;

    [FromTemplate] private GUIMainUpgradePolyLine[] m_polyLines = null!;

    public void SelectSlot(int slot)
    {
        foreach (var line in m_polyLines)
            line.SetAlpha(line.Slot == slot ? Chosen : BesideChosen);
    }

    public void ResetAllLines() => Array.ForEach(m_polyLines, line => line.SetAlpha(Usual));

    /// <summary>A type with fewer slots has fewer lines.</summary>
    public void Show(int slot, bool isShown) => Array.Find(m_polyLines, line => line.Slot == slot)!.SetActive(isShown);

    /// <param name="offset">How much further down the slots lie than in the usual window.</param>
    public void SetOffset(int offset) => Array.ForEach(m_polyLines, line => line.SetOffset(offset));
}

/// <summary>The end at the slot, and the line that joins it to the circle around the model.</summary>
public sealed class GUIMainUpgradePolyLine : SceneComponent
{
    /// <summary>The end, and the line.</summary>
    [FromTemplate] private UISprite[] m_lines = null!;

    /// <summary>Where lines leave the circle.</summary>
    [FromTemplate] private int m_radius;

    private Vector3 m_restPlace;

    [field: FromTemplate] public int Slot { get; private set; }

    public void SetAlpha(float alpha) => Array.ForEach(m_lines, piece => piece.Alpha = alpha);

    public void SetOffset(int offset)
    {
        m_lines[0].Transform.LocalPosition = m_restPlace with { Y = m_restPlace.Y - offset };
        RecalculateLine();
    }

    protected override void OnCreated()
    {
        m_restPlace = m_lines[0].Transform.LocalPosition;
        RecalculateLine();
    }

    private void RecalculateLine()
    {
        var (end, line) = (m_lines[0].Transform.LocalPosition, m_lines[1]);
        var length = end.Length();
        line.Transform.LocalPosition = end * (m_radius / length);
        line.Transform.LocalEulerAngles = new(0, 0, MathF.Atan2(end.Y, end.X) * 180 / MathF.PI);
        line.Width = Math.Max(0, (int)length - m_radius);
    }
}
