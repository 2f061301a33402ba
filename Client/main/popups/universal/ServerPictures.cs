namespace com.stonecrow.vyr.scenes.main;

/// <summary>Pictures that the server names by several addresses: the first that can be had is taken. Whoever shows one destroys it afterwards.</summary>
public static class ServerPictures
{
    public static void Load(List<string>? addresses, ResourceCategory category, Action<Texture2D> onLoaded, Action? onFailed = null)
    {
        if (addresses is [_, ..])
            MainUI.Screen.StartRoutine(new WWWTexture2DLoader(addresses, category, 1, MainUI.Screen, onLoaded, onFailed).LoadCoroutine());
        else
            onFailed?.Invoke();
    }

    /// <summary>With a ring that turns meanwhile.</summary>
    public static void LoadWithRing(List<string>? addresses, ResourceCategory category, Action<Texture2D> onLoaded, Action? onFailed = null)
    {
        if (addresses is not [_, ..])
        {
            onFailed?.Invoke();
            return;
        }
        var waiting = MainUI.Screen.WaitingWindow;
        var handle = waiting.Show(null, GUIWaitingWindowOptions.Unostentatious, GUIManagedWindowDepth.Normal, 0);
        Load(addresses, category, picture =>
        {
            waiting.Close(handle);
            onLoaded(picture);
        }, () =>
        {
            waiting.Close(handle);
            onFailed?.Invoke();
        });
    }
}

/// <summary>
/// A picture in a window, fetched from the server's addresses. Hidden until it is there, and destroyed when the next one is asked for.
/// It keeps its proportions within the room that the template gives it.
/// </summary>
public sealed class GUIServerPicture : SceneComponent
{
    private int m_request;
    private Vector2? m_room;

    public UITexture Widget => GetComponent<UITexture>()!;

    /// <param name="onEnded">Gets null when there is none.</param>
    public void Load(List<string>? addresses, ResourceCategory category, Action<Texture2D?> onEnded)
    {
        Clear();
        int request = m_request;
        ServerPictures.Load(addresses, category, End, () => End(null));

        void End(Texture2D? picture)
        {
            if (this == null || request != m_request)
            {
                SceneObject.Destroy(picture);
                return;
            }
            Show(picture);
            onEnded(picture);
        }
    }

    public void Show(Texture2D? picture)
    {
        Widget.MainTexture = picture;
        Widget.SetActive(picture != null);
        if (picture == null)
            return;
        var room = m_room ??= new(Widget.Width, Widget.Height);
        float scale = Math.Min(room.X / picture.Width, room.Y / picture.Height);
        (Widget.Width, Widget.Height) = ((int)(picture.Width * scale), (int)(picture.Height * scale));
    }

    /// <summary>What is still on its way is no longer wanted, either.</summary>
    public void Clear()
    {
        m_request++;
        SceneObject.Destroy(Widget.MainTexture);
        Widget.SetActive(false);
    }

    protected override void OnDestroyed() => SceneObject.Destroy(Widget.MainTexture);
}
