using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

public partial class GHIdle
{
    /// <summary>What taps do in one mode of the selection: nothing, unless overridden.</summary>
    public abstract class AbstractClickHandler
    {
        protected static Recti WholeScreen => ScreenUtils.GetScreenRect();
        protected static bool HasUnits => Selection.SelectionType == UnitSelectionType.Units;

        public virtual void DoubleClickOnEmptyPlaceAtNoneSelection(Vector3 point) { }
        public virtual void DoubleClickOnEmptyPlaceAtUnitSelection(Vector3 point, bool add) { }
        public virtual void ClickOnEmptyPlaceAtUnitSelection(Vector3 point, ref bool doubleClickToSelectionModeAdd) { }
        public virtual void ClickOnEmptyPlaceAtBuildingSelection(Vector3 point) { }
        public virtual void DoubleClickOnOwnUnitAtUnitSelection(ClientUnit unit, bool add) { }
        public virtual void DoubleClickOnAllyUnitAtUnitSelection(Vector3 point) { }
        public virtual void DoubleClickOnEnemyUnitAtUnitSelection(ClientUnit unit, Vector3 point) { }
        public virtual void ClickOnOwnUnit(ClientUnit unit, ref bool doubleClickToSelectionModeAdd) { }
        public virtual void ClickOnAllyUnit(ClientUnit unit, Vector3 point) { }
        public virtual void ClickOnEnemyUnit(ClientUnit unit, Vector3 point) { }
        public virtual void ClickOnOwnBuilding(ClientBuilding building) { }
        public virtual void ClickOnAllyBuilding(ClientBuilding building) { }
        public virtual void ClickOnEnemyBuilding(ClientBuilding building, Vector3 point) { }
        public virtual void ClickOnBonusBox(ClientBonusBox box, Vector3 point, bool isDouble) { }
        public virtual void ClickOnFlag(ClientFlag flag, Vector3 point, bool isDouble) { }

        protected static void SelectAllLike(ClientUnit unit, bool add)
        {
            Counters.IncrementSelectionUnitTypeDoubleTapCount();
            EntitySelectionHelper.SelectUnitsOfType(unit.Prototype, add);
        }
    }

    public class SelectionModeAddClickHandler : AbstractClickHandler
    {
        public override void DoubleClickOnEmptyPlaceAtNoneSelection(Vector3 point)
        {
            EntitySelectionHelper.AddSelectUnitsByRectangle(WholeScreen);
            Counters.IncrementSelectionDoubleTapCount();
        }

        public override void DoubleClickOnEmptyPlaceAtUnitSelection(Vector3 point, bool add) => Counters.IncrementSelectionDoubleTapCount();

        public override void ClickOnEmptyPlaceAtUnitSelection(Vector3 point, ref bool doubleClickToSelectionModeAdd) => doubleClickToSelectionModeAdd = true;

        public override void DoubleClickOnOwnUnitAtUnitSelection(ClientUnit unit, bool add) => SelectAllLike(unit, true);

        public override void ClickOnOwnUnit(ClientUnit unit, ref bool doubleClickToSelectionModeAdd)
        {
            if (Selection.SelectionType == UnitSelectionType.Building)
                return;
            if (Selection.IsEmpty)
                Counters.IncrementSelectSingleTapCount();
            else
                doubleClickToSelectionModeAdd = true;
            Selection.AddToSelection(unit);
        }
    }

    public class SelectionModeReplaceClickHandler(UnitSpeedMoveStyle speedMoveStyle) : AbstractClickHandler
    {
        private const int TextCaptureRadius = 260004, TextCaptureTime = 260005, TextSight = 352,
            TextIncome = 353, TextAttack = 354, TextPoints = 356, TextBonusRadius = 260006;

        public override void DoubleClickOnEmptyPlaceAtNoneSelection(Vector3 point)
        {
            EntitySelectionHelper.SelectUnitsByRectangleByDoubleClick(WholeScreen);
            Counters.IncrementSelectionDoubleTapCount();
        }

        public override void DoubleClickOnEmptyPlaceAtUnitSelection(Vector3 point, bool add)
        {
            if (add)
            {
                EntitySelectionHelper.AddSelectUnitsByRectangle(WholeScreen);
                Counters.IncrementSelectionDoubleTapCount();
                return;
            }
            Move(point, isAssault: ClientMainContext.DoubleClickMove == 0);
            Counters.IncrementMoveDoubleTapCount();
        }

        public override void ClickOnEmptyPlaceAtUnitSelection(Vector3 point, ref bool doubleClickToSelectionModeAdd)
        {
            Move(point, isAssault: ClientMainContext.DoubleClickMove != 0);
            Counters.IncrementMoveSingleTapCount();
        }

        public override void ClickOnEmptyPlaceAtBuildingSelection(Vector3 point) => Selection.ClearSelection();

        public override void DoubleClickOnOwnUnitAtUnitSelection(ClientUnit unit, bool add) => SelectAllLike(unit, add);

        public override void DoubleClickOnAllyUnitAtUnitSelection(Vector3 point) => Move(point, isAssault: true);

        public override void DoubleClickOnEnemyUnitAtUnitSelection(ClientUnit unit, Vector3 point) => ClickOnEnemyUnit(unit, point);

        public override void ClickOnOwnUnit(ClientUnit unit, ref bool doubleClickToSelectionModeAdd)
        {
            var hadBuilding = Selection.SelectionType == UnitSelectionType.Building;
            Selection.SetSelection(unit);
            if (hadBuilding)
                return;
            Counters.IncrementSelectSingleTapCount();
            Describe(unit);
        }

        public override void ClickOnAllyUnit(ClientUnit unit, Vector3 point)
        {
            if (HasUnits)
                Move(point, isAssault: false);
            else
            {
                unit.ShowHealthBar();
                BattleUIEventHelper.ThereIsAllyUnit();
            }
            if (Selection.SelectionType != UnitSelectionType.Building)
                Describe(unit);
        }

        public override void ClickOnEnemyUnit(ClientUnit unit, Vector3 point)
        {
            if (HasUnits)
                AICommandVisualizerHelper.SendSelectedUnitsAttackToUnit(unit, speedMoveStyle, point);
            else
                unit.ShowHealthBar();
            if (Selection.IsEmpty)
                GUI2D.EntityInfoPanel.Initiate(unit);
        }

        public override void ClickOnOwnBuilding(ClientBuilding building) => Selection.SetSelection(building);

        public override void ClickOnAllyBuilding(ClientBuilding building)
        {
            BattleUIEventHelper.ThereIsAllyBuilding();
            if (Selection.IsEmpty)
                GUI2D.EntityInfoPanel.Initiate(building);
        }

        public override void ClickOnEnemyBuilding(ClientBuilding building, Vector3 point)
        {
            if (HasUnits)
                AICommandVisualizerHelper.SendSelectedUnitsAttackToBuilding(building, speedMoveStyle, point);
            else if (Selection.IsEmpty)
                GUI2D.EntityInfoPanel.Initiate(building);
        }

        public override void ClickOnBonusBox(ClientBonusBox box, Vector3 point, bool isDouble)
        {
            if (box.IsTakeable)
            {
                AICommandVisualizerHelper.SendBonusBoxTake(box);
                return;
            }
            BattleUIEventHelper.BoxTakeableDisable(box.Type, box.IsWater, !HasUnits);
            if (HasUnits)
                Move(point, isAssault: isDouble);
        }

        public override void ClickOnFlag(ClientFlag flag, Vector3 point, bool isDouble)
        {
            if (HasUnits)
                Move(point, isAssault: isDouble);
            else
                Explain(flag);
        }

        /// <summary>Of a description's lines the third is the short one, and of that the part in its first colour.</summary>
        private static void Describe(ClientUnit unit)
        {
            if (!ClientMainContext.OwnUnitSettingInfoShowFlag)
                return;
            var text = Texts.Get(unit.Prototype.Description);
            if (text.Split('\n') is [_, _, var third, ..])
                text = third;
            if (text.Split(']') is [_, var marked, ..])
                text = marked;
            GUI2D.ModeDescriptor.ShowBriefly(text.Split('[')[0]);
            GUI2D.EntityInfoPanel.Initiate(unit);
        }

        private static void Explain(ClientFlag flag)
        {
            int[] headings = [flag.TitleId, flag.HintId];
            (int StringId, int Value)[] figures =
            [
                (TextCaptureRadius, flag.CaptureRadius), (TextCaptureTime, flag.CaptureTime / LogicThread.LogicTicksPerSecond),
                (TextSight, flag.Sight), (TextIncome, flag.Bonus),
                (TextAttack, flag.Attack + OwnSide.BattleSide.FlagAttackBonus), (TextPoints, flag.Cp), (TextBonusRadius, flag.BonusRaidus),
            ];
            var lines = headings.Where(id => id > 0).Select(Texts.Get)
                .Concat(figures.Where(figure => figure.Value > 0).Select(figure => Texts.Format(figure.StringId, figure.Value)));
            Screen.GUIHint.Show(string.Join('\n', lines));
            AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntHint);
        }

        private void Move(Vector3 point, bool isAssault) =>
            AICommandVisualizerHelper.SendSelectedUnitsMove(isAssault ? UnitMoveStyle.Assault : UnitMoveStyle.Forced,
                speedMoveStyle, UnitReachStyle.Default, point);
    }
}
