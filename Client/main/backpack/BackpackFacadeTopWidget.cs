/*
 * Passes the player's choice of filter and order on to the GUIMainBackpackWindow. Show sets the
 * controls to their starting state, and isSetting keeps the changes it makes itself from being
 * reported as choices. Whoever calls Show has to fill the list on their own.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Stands over the looks, and says which of them are shown and in which order.</summary>
public sealed class BackpackFacadeTopWidget : SceneComponent
{
    [FromTemplate] private UIDropdownScrollList fiterWiget = null!;
    [FromTemplate] private UIToggle togSortUnit = null!, togSortQuality = null!;
    [FromTemplate] private GUIMainBackpackWindow guiMainBackpackWindow = null!;

    /// <summary>
    /// True only while Show runs; both callbacks check it.
    /// </summary>
    private bool isSetting;

    /// <summary>Begins anew, with the order of the units.</summary>
    public void Show(FacadeFiterType filter)
    {
        isSetting = true;
        togSortUnit.Value = true;
        fiterWiget.items = LocalizationStringIds.BackpackPopList.Index().ToDictionary(entry => entry.Index, entry => FixedTexts.Get(entry.Item));
        fiterWiget.InitList();
        // The filter's number is the place in the list, so FacadeFiterType and BackpackPopList
        // must keep the same order.
        fiterWiget.SetCurIndex((int)filter, false);
        isSetting = false;
    }

    protected override void OnCreated()
    {
        fiterWiget.onChange += () =>
        {
            if (!isSetting)
                guiMainBackpackWindow.FiterUpdateInfo((FacadeFiterType)fiterWiget.GetCurIndex());
        };
        togSortUnit.Changed += () => Sort(togSortUnit, FacadeSortType.Unit);
        togSortQuality.Changed += () => Sort(togSortQuality, FacadeSortType.Quality);
    }

    private void Sort(UIToggle toggle, FacadeSortType order)
    {
        // Changed also fires for the toggle that goes off; only the one now on sets the order.
        if (toggle.Value && !isSetting)
            guiMainBackpackWindow.SortUpdateInfo(order);
    }
}
