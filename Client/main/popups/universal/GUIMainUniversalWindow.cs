/*
 * Shows windows that the server describes and carries out the actions of their buttons. Show
 * closes the active window and pushes the new definition, which Fill hands to the background and
 * the elements. A button comes back through Run, which may lead to a further window, either from
 * the cache or by a request to the server. While that one is awaited a blocker can be switched on,
 * until Fill or the time limit switches it off.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// A window that the server defines completely. There is one: a further definition takes the place of the one that is shown.
/// Definitions that are marked so are kept for as long as the program runs, and aren't asked for again.
/// </summary>
public sealed class GUIMainUniversalWindow : GUIMainPopup<UniversalWindow>
{
    private const float LongestWait = 10;

    private static readonly Dictionary<int, UniversalWindow> cachedWindows = [];

    [FromTemplate] private GUIMainUniversalWindowBackground m_background = null!;
    [FromTemplate] private GUIMainUniversalWindowElementsHolder m_elements = null!;
    [FromTemplate] private SceneObject m_blocker = null!;

    public void Show(UniversalWindow window)
    {
        // The first definition of an id is the one that stays; a later one with the same id is
        // shown but not stored.
        if (window.Cached)
            cachedWindows.TryAdd(window.wId, window);
        if (m_activeWindowHandle != null)
            CloseActive();
        Push(window);
    }

    public void Close()
    {
        if (m_activeWindowHandle != null)
            CloseActive();
    }

    public override void OnWindowClose(IGUIManagedWindowHandle windowHandle) => m_background.OnWindowClose();

    public void OnBesideButtonClick()
    {
        if (ActiveData.CloseByTapBeside)
            Close();
    }

    public void Run(UWAction? action, bool isWaiting)
    {
        // These cases return before the window is closed below: a hint leaves it open, and a step
        // to another window decides for itself.
        switch (action)
        {
            case UWActionHint hint:
                MainUI.Hint(Texts.Expand(hint.Hint));
                return;
            case UWActionToUW next:
                GoTotherUniversalWindow(next, isWaiting);
                return;
            case null:
                return;
        }
        // An action that matches none of the branches below does no more than this.
        Close();
        if (action is UWActionInGame place)
            GUIMainWindowHelper.SelectMainMenu(place.Location);
        else if (action is UWActionToUrl page)
            DeviceInfo.OpenUrl(page.Url);
        else if (action is UWActionReq)
            MainUI.Send(new UniversalWindowRequest { Action = action });
        else if (action is UWActionBuy purchase)
            StoreBuyHelper.BuyGoods(purchase.Goods, 1, BuyGoodsInitiator.UniversalWindow);
        else if (action is UWActionNotificationConfirm)
            MainNetworkHelper.AnswerNotification();
    }

    /// <param name="isWaiting">The window stays until the next one comes, but not for ever.</param>
    public void GoTotherUniversalWindow(UWActionToUW action, bool isWaiting)
    {
        // A known window needs no answer from the server, so it replaces the present one at once,
        // whatever isWaiting says.
        if (cachedWindows.TryGetValue(action.wId, out var known))
        {
            Show(known);
            return;
        }
        if (!isWaiting)
            Close();
        else if (m_activeWindowHandle != null)
            StartRoutine(Block());
        MainUI.Send(new UniversalWindowRequest { Action = action });
    }

    protected override void Fill(UniversalWindow window)
    {
        // Ends the wait that Block began. It stands before the return, so it is done at every
        // activation.
        m_blocker.SetActive(false);
        // A window that is activated again still has its elements; building them anew would also
        // repeat the vibration.
        if (m_activeWindowHandle!.ActivationCount > 1)
            return;
        m_background.Initiate(window.Width, window.Height, window.Background);
        m_elements.FillWithElements(window);
        VyrVibro.NotifySuccess();
    }

    private IEnumerator Block()
    {
        m_blocker.SetActive(true);
        yield return RoutineWait.Seconds(LongestWait);
        m_blocker.SetActive(false);
    }
}
