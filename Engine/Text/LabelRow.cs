namespace Engine;

/// <summary>Labels beside each other, whose letters have one size: the one that the longest text leaves.</summary>
internal sealed class LabelRow
{
    readonly List<UILabel> labels = [];

    /// <summary>Labels of the same name in the cells of a layout make a row.</summary>
    public static void Form(List<Transform> cells)
    {
        Dictionary<string, LabelRow> rows = [];
        foreach (Transform cell in cells)
            foreach (UILabel label in cell.SceneObject.GetComponentsInChildren<UILabel>())
            {
                if (label.Overflow != LabelOverflow.Shrink)
                    continue;
                if (!rows.TryGetValue(label.Name, out LabelRow? row))
                    rows.Add(label.Name, row = new());
                row.labels.Add(label);
                label.Row = row;
            }
    }

    public int FindSize()
    {
        int size = int.MaxValue;
        foreach (UILabel label in labels)
            if (label != null && label.SceneObject.ActiveInHierarchy)
                size = Math.Min(size, label.OwnSize);
        return size;
    }

    public void Unsettle()
    {
        foreach (UILabel label in labels)
            label.Unsettle();
    }
}
