/*
 * Fills the tips window for a building or unit type and fits its background to what is shown. Each
 * Show closes the optional sections, fills those that apply to the type, and ends in Open, which
 * activates the window and has the adapter stack the sections. The adapter looks at which items
 * are active, so it has to run last.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>What a unit or building type costs and can do, while its card is held.</summary>
public class GUIUnitTipsWindow : SceneComponent
{
    [FromTemplate] private TipAdapter Adapter = null!;
    [FromTemplate] private GUIBasicInfoItem BasicInfo = null!;
    [FromTemplate] private GUIWeaponItem FirstWeapon = null!;
    [FromTemplate] private GUIWeaponItem SecondWeapon = null!;
    [FromTemplate] private GUIAttributeItem Attributes = null!;
    [FromTemplate] private GUIProductionItem Production = null!;
    [FromTemplate] private GUIOfferItem Offer = null!;
    [FromTemplate] private GUITipsTagsItem Tags = null!;

    public void Show(BuildingType type)
    {
        Close();
        BasicInfo.UpdateBasicInfo(type);
        Attributes.UpdateBuildingAttributes(type);
        // A building gets at most one extra section. The airport is excluded from production
        // although its category is that of a factory, and a bunker shows the first weapon of its
        // first level.
        if (type.Category == BuildingType.BU_CATEGORY_BUNKER)
            ShowWeapon(FirstWeapon, type.Levels[0].Weapons?.FirstOrDefault());
        else if (type.Category == BuildingType.BU_CATEGORY_FACTORY && type.Type != BuildingType.BU_TYPE_AIRPORT)
            Production.UpdateProduction(type);
        else if (type.Category == BuildingType.BU_CATEGORY_SUPPLY)
            Offer.UpdateOffer(type);
        Open(type.Label_In);
    }

    public void Show(UnitType type)
    {
        Close();
        BasicInfo.UpdateBasicInfo(type);
        Attributes.UpdateUnitAttributes(type);
        // States can share weapons: gun and rocket in one and gun in another give gun, rocket. Two
        // are shown, and any further ones are dropped.
        WeaponType[] weapons = [.. type.States.SelectMany(state => state.Weapons ?? []).Distinct()];
        ShowWeapon(FirstWeapon, weapons.ElementAtOrDefault(0));
        ShowWeapon(SecondWeapon, weapons.ElementAtOrDefault(1));
        Open(type.Label_In);
    }

    /// <summary>
    /// Basic info, attributes and tags aren't listed, because each Show fills them anew.
    /// </summary>
    public void Close() => EmberUtils.SetActiveWidgets(
        [SceneObject, FirstWeapon.SceneObject, SecondWeapon.SceneObject, Production.SceneObject, Offer.SceneObject], false);

    private static void ShowWeapon(GUIWeaponItem item, WeaponType? weapon)
    {
        item.SceneObject.SetActive(weapon != null);
        if (weapon != null)
            item.UpdateWeaponItem(weapon);
    }

    private void Open(int tagsText)
    {
        Tags.UpdateTags(Texts.OrNothing(tagsText));
        SceneObject.SetActive(true);
        Adapter.Reconstruct();
    }
}

/// <summary>Stacks the shown sections and fits the background around them.</summary>
public class TipAdapter : SceneComponent
{
    [FromTemplate] private int PaddingTop, PaddingBottom;
    [FromTemplate] private UISprite mBackgroundSprite = null!;
    [FromTemplate] private UIWidget[] mItems = [];

    public void Reconstruct()
    {
        UIWidget[] shown = Array.FindAll(mItems, item => item.SceneObject.ActiveSelf);
        mBackgroundSprite.Height = PaddingTop + shown.Sum(item => item.Height) + PaddingBottom;
        // Heights count from the background's middle. With paddings of 10 and items of 40 and 60,
        // the background is 120 high, y starts at 50, and the items are centred at 30 and -20.
        float y = mBackgroundSprite.Height / 2 - PaddingTop;
        foreach (UIWidget item in shown)
        {
            item.Transform.LocalPosition = item.Transform.LocalPosition with { Y = y - item.Height / 2 };
            y -= item.Height;
        }
    }
}
