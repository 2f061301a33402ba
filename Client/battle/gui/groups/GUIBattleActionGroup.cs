/*
 * Drives one button of the numbered unit groups, while the groups themselves live in Hud.Selection
 * under m_groupIndex. A tap reaches OnClick, which saves into an empty group or selects a filled
 * one; a drag runs through OnDrag and ends in OnPress(false), which swaps or empties the group.
 * Counter, icon model and selected look aren't redrawn by these handlers but by
 * OnGroupUnitsChanged, subscribed in OnFirstUpdate and released in OnDestroyed. m_isDragged ties
 * the steps of a drag together and says whether the icon is away from its place.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>
/// The button of a numbered group: a tap stores, selects or finds it; dragged onto another button the groups change places,
/// dragged off the buttons the group is dissolved.
/// </summary>
public class GUIBattleActionGroup : SceneComponent
{
    private const int CaptionText = 110000, HintHeaderText = 3055, HintText = 3056;
    private const int SelectedLookTweens = 1, DragAddDepth = 100;
    private const float SameDistance = 0.01f;
    private const string SelectUnitText = "[FFFFFF]请选中至少一个单位[-]";

    [FromTemplate] private int m_groupIndex;
    [FromTemplate] private UILabel m_labelCaption = null!;
    [FromTemplate] private UILabel m_labelCounter = null!;
    [FromTemplate] private Tween m_blinkTween = null!;
    [FromTemplate] private int m_cameraMotionDuration = 200;
    [FromTemplate] private UISprite m_spriteIcon = null!;
    [FromTemplate] private SceneObject m_btnAdd = null!;

    private UnitSelection? m_selection;
    /// <summary>
    /// Taken at the first step of a drag, and meaningful only while m_isDragged is true.
    /// </summary>
    private Vector3 m_iconPlace;
    private bool m_isSelected, m_isDragged;

    public int GetGroupIndex => m_groupIndex;

    private GroupUnits Group => Hud.Selection.GetGroup(m_groupIndex);
    private PressHint Hint => field ??= new(this, ShowHint, () => Hud.Screen.HintWindow.Close());

    public void Blink() => m_blinkTween.ResetAndPlay();

    public void OnClick()
    {
        if (Group.IsEmpty)
            SaveSelectionAsGroup();
        else
            SetSelectionAsGroup();
        // Comes after both branches because they read the mode. A tap in Add mode thus adds a
        // filled group, or saves nothing into an empty one, and either way ends Add mode.
        Hud.Selection.SelectionMode = UnitSelectionMode.Replace;
    }

    public void OnPress(bool isDown)
    {
        Hint.Press(isDown);
        if (!isDown && m_isDragged)
            OnDragDropRelease();
    }

    public void OnDrag(Vector2 pixels)
    {
        Hint.Cancel();
        // Entered at the first step of a drag only. Taken again at later steps, m_iconPlace would
        // be a dragged position and the depth would grow by 100 each time.
        if (Hud.Changed(ref m_isDragged, true))
        {
            m_iconPlace = m_spriteIcon.Transform.LocalPosition;
            m_spriteIcon.Depth += DragAddDepth;
        }
        m_spriteIcon.Transform.Position = Hud.FromScreen(new(Pointer.Position, 0));
    }

    protected override void OnCreated() => PointerListener.Of(m_btnAdd).Click = _ => AddSelectToGroup();

    protected override void OnFirstUpdate()
    {
        m_labelCaption.Text = Texts.Format(CaptionText, m_groupIndex);
        // Kept so that OnDestroyed unsubscribes from the same object; it stays null if the first
        // update never came.
        m_selection = Hud.Selection;
        m_selection.OnGroupUnitsChanged += OnGroupUnitsChanged;
        m_selection.OnGroupUnitsSaved += OnGroupUnitsSaved;
        // The events report later changes only, so the first look is drawn by hand.
        OnGroupUnitsChanged(m_groupIndex);
    }

    protected override void OnDisabled()
    {
        Hint.Cancel();
        // A button hidden in mid-drag also loses m_isDragged, so a release that follows neither
        // swaps nor empties the group.
        PutIconBack();
    }

    protected override void OnDestroyed()
    {
        m_selection?.OnGroupUnitsChanged -= OnGroupUnitsChanged;
        m_selection?.OnGroupUnitsSaved -= OnGroupUnitsSaved;
    }

    private static void AskForUnits() => Hud.GUI2D.InfoFeed.AddMessage(
        FixedTexts.Get(SelectUnitText), InfoFeedIconNames.Attention, InfoFeedIconColors.Yellow, GUIInfoFeedOptions.None);

    private bool ShowHint()
    {
        bool explains = Group.IsEmpty && Hud.Selection.SelectionType != UnitSelectionType.Units;
        if (explains)
            Hud.Screen.HintWindow.Show(HintHeaderText, HintText);
        return explains;
    }

    private void SaveSelectionAsGroup()
    {
        // Checked before the mode, so the request for units appears in Add mode too.
        if (Hud.Selection.SelectionType != UnitSelectionType.Units)
        {
            AskForUnits();
            return;
        }
        if (Hud.Selection.SelectionMode != UnitSelectionMode.Replace)
            return;
        Hud.Selection.SaveSelectionAsGroup(m_groupIndex);
        Hud.Statistics.IncrementGroupSaveCount(m_groupIndex);
    }

    private void SetSelectionAsGroup()
    {
        // wasSelected must be read before the selection changes below, or the first tap would
        // already move the camera. The first tap on a group selects it, the second finds it
        // selected and centers on it; Add mode never centers.
        bool adds = Hud.Selection.SelectionMode == UnitSelectionMode.Add, wasSelected = Group.IsSelected;
        if (adds)
            Hud.Selection.AddToSelection([.. Group.Units], false);
        else
            Hud.Selection.SetSelection(m_groupIndex);
        if (adds || !wasSelected)
            Hud.Statistics.IncrementGroupSelectCount(m_groupIndex);
        else
        {
            ScreenCentryOnGroup();
            Hud.Statistics.IncrementGroupCenterCount(m_groupIndex);
        }
    }

    /// <summary>On the unit nearest to the middle, which may itself be empty ground.</summary>
    private void ScreenCentryOnGroup()
    {
        // Aggregate throws on an empty sequence, so the group must hold units; OnClick sends empty
        // groups elsewhere.
        Vector3[] places = [.. Group.Units.Select(unit => unit.TransformCache.Position)];
        // The middle of the bounding box, not the average: x values of 0, 2 and 10 give 5, and the
        // unit at 2 is nearest.
        Vector3 middle = (places.Aggregate(Vector3.Min) + places.Aggregate(Vector3.Max)) / 2;
        float Distance(Vector3 place) => ((place - middle) with { Y = 0 }).LengthSquared();
        // A later unit wins only if its squared distance is smaller by more than 0.01, so near
        // ties stay with the earlier unit.
        Vector3 nearest = places.Aggregate((best, place) => Distance(place) < Distance(best) - SameDistance ? place : best);
        Hud.Screen.BattlefieldCamera.StartMovement(nearest, m_cameraMotionDuration, BattlefieldCameraMovementMeasure.BySystemTime);
    }

    private void AddSelectToGroup()
    {
        if (Hud.Selection.SelectedUnits.Count == 0)
        {
            AskForUnits();
            return;
        }
        Hud.Selection.AddUnitsToGroup(m_groupIndex);
        Hud.Statistics.IncrementGroupSaveCount(m_groupIndex);
    }

    private void OnDragDropRelease()
    {
        PutIconBack();
        SceneObject? hovered = Pointer.Hovered;
        // Nothing under the pointer and an object without this component both give null, which
        // counts as off the buttons.
        GUIBattleActionGroup? target = hovered != null ? hovered.GetComponent<GUIBattleActionGroup>() : null;
        if (target == this)
            return;
        if (target == null)
            Hud.Selection.SaveUnitsAsGroup([], m_groupIndex);
        else
            Hud.Selection.SwopGroup(m_groupIndex, target.m_groupIndex);
        // Swapping and dissolving both count as a save, and only for the dragged group.
        Hud.Statistics.IncrementGroupSaveCount(m_groupIndex);
    }

    private void PutIconBack()
    {
        // Clears the flag even if the sprite is gone, and turns a second call for the same drag
        // into nothing, so the depth is lowered just once.
        if (!Hud.Changed(ref m_isDragged, false) || m_spriteIcon == null)
            return;
        m_spriteIcon.Transform.LocalPosition = m_iconPlace;
        m_spriteIcon.Depth -= DragAddDepth;
    }

    private void OnGroupUnitsChanged(int index)
    {
        if (index != m_groupIndex)
            return;
        if (Hud.Changed(ref m_isSelected, Group.IsSelected))
            EmberUtils.PlayTweeners(EmberUtils.GetTweenersInGameObject(SceneObject, SelectedLookTweens, true), m_isSelected);
        m_labelCounter.Text = ConvertUtils.IntToStr(Group.Units.Count);
        m_labelCounter.SceneObject.SetActive(!Group.IsEmpty);
        m_spriteIcon.SceneObject.SetActive(!Group.IsEmpty);
        // The commonest type gives the icon: three of one and two of another show the first. An
        // empty group yields null here, and the sprite, hidden above, keeps its old model.
        if (Group.Units.GroupBy(unit => unit.Prototype.Id).MaxBy(units => units.Count()) is { } most)
            Hud.ShowModel(m_spriteIcon, most.First().Prototype.ModelName);
    }

    private void OnGroupUnitsSaved(int index)
    {
        if (index == m_groupIndex)
            Hud.Play(AudioFile.BattleGUI.ItemActF1Group);
    }
}
