namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>Scrolls lists of posts, whose newest lies at the end. The layout and its scroll view are on one object.</summary>
public static class PostScroll
{
    private const float SpringStrength = 16;

    public static bool IsNearEnd(UILayout rows, float distance) => !rows.SceneObject.ActiveInHierarchy || UIHelper.IsInBottom(rows, distance);

    public static void InstantRepositionToTheEnd(UILayout rows)
    {
        var view = rows.GetComponent<UIScrollView>()!;
        rows.Reposition();
        if (GUIUtils.CalculateTopViewPosition(view) > 0)
            view.SetDragAmount(0, 1);
        else
            view.ResetPosition();
    }

    public static void SmoothReposition(UILayout rows)
    {
        rows.Reposition();
        var before = rows.Transform.LocalPosition;
        InstantRepositionToTheEnd(rows);
        var end = rows.Transform.LocalPosition;
        rows.GetComponent<UIScrollView>()!.MoveRelative(before - end);
        UIScrollSpring.Begin(rows.SceneObject, end, SpringStrength);
    }

    /// <summary>Lays the rows out anew, and leaves that one where the reader has it before him.</summary>
    public static void RepositionAfterMoreMessagesReceived(UILayout rows, Transform row)
    {
        float PlaceOf() => row.LocalPosition.Y + rows.Transform.LocalPosition.Y;
        float before = PlaceOf();
        rows.Reposition();
        rows.GetComponent<UIScrollView>()!.MoveRelative(new(0, before - PlaceOf(), 0));
    }
}
