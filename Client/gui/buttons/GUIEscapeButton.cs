namespace com.stonecrow.vyr.client.gui;

/// <summary>Escape clicks its button, as long as a person could click it.</summary>
public sealed class GUIEscapeButton : SceneComponent
{
    // In the order in which they came.
    private static readonly List<GUIEscapeButton> buttons = [];

    /// <summary>The other answer. Where there is one, the key doesn't choose.</summary>
    [FromTemplate(Optional = true)] private SceneObject? m_alternative;

    private bool IsUncovered
    {
        get
        {
            var place = Camera.Interface!.WorldToScreen(GetComponent<Collider>()!.Bounds.Center);
            return Pointer.FindAt(new(place.X, place.Y)) == SceneObject;
        }
    }

    /// <summary>False when nothing is open that the key closes.</summary>
    public static bool TryClick()
    {
        if (!buttons.FindLast(button => button.IsUncovered).IsAlive(out var newest))
            return false;
        if (newest.m_alternative == null || !newest.m_alternative.ActiveSelf)
            newest.SceneObject.Send("OnClick");
        return true;
    }

    protected override void OnEnabled() => buttons.Add(this);

    protected override void OnDisabled() => buttons.Remove(this);
}
