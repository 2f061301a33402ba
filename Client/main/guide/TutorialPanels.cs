/*
 * Shows the steps of the guide on panels that share one life cycle. BeginTutorial keeps the
 * caller's callback, switches the panel on and lets the subclass fill itself in Show. A click, or
 * a failed search for the control to point at, leads to EndTutorial, which hides the panel and
 * then runs the callback. Deactivate alone hides it and leaves the callback unrun. The mask panel
 * borrows a live control from the page, and Deactivate is where it gives it back.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>One way of showing a step of the guide.</summary>
public abstract class GUIMainTutorialBasePanel : SceneComponent
{
    /// <summary>
    /// BeginTutorial must have set this before EndTutorial runs. It stays set afterwards; the
    /// IsActive check keeps a second click from running it again.
    /// </summary>
    private Action? m_FinishTutorialHandle;

    public bool IsActive => SceneObject.ActiveSelf;

    public void BeginTutorial(TutorialMeta step, Action onFinished)
    {
        m_FinishTutorialHandle = onFinished;
        SceneObject.SetActive(true);
        Show(step);
    }

    public void EndTutorial()
    {
        if (!IsActive)
            return;
        // Hiding comes first: the callback may begin the next step on this same panel, and hiding
        // afterwards would switch that step off.
        Deactivate();
        m_FinishTutorialHandle!();
    }

    /// <summary>Hides the panel without finishing its step.</summary>
    public virtual void Deactivate() => SceneObject.SetActive(false);

    protected abstract void Show(TutorialMeta step);
}

/// <summary>The faction's officer says something; a click goes on.</summary>
public abstract class GUIMainTutorialSpeechPanel : GUIMainTutorialBasePanel
{
    [FromTemplate] private UISprite m_person = null!;
    [FromTemplate] private UILabel m_labelDesc = null!;

    protected override void Show(TutorialMeta step)
    {
        m_person.SpriteName = TutorialMeta.IsConfederation ? "new_talk_04" : "new_talk_03";
        m_labelDesc.Text = step.Desc;
    }
}

public sealed class GUIMainTutorialBottomPanel : GUIMainTutorialSpeechPanel
{
    private void OnClick() => EndTutorial();
}

/// <summary>What is too important to be clicked away at once.</summary>
public sealed class GUIMainTutorialCentrePanel : GUIMainTutorialSpeechPanel
{
    [FromTemplate] private SceneObject m_spContinue = null!;

    protected override void Show(TutorialMeta step)
    {
        base.Show(step);
        StartRoutine(AllowToContinue());
    }

    /// <summary>
    /// The continue mark doubles as the lock, since OnClick does nothing while it is hidden.
    /// </summary>
    private IEnumerator AllowToContinue()
    {
        m_spContinue.SetActive(false);
        yield return Yielders.ForSeconds2;
        m_spContinue.SetActive(true);
    }

    private void OnClick()
    {
        if (m_spContinue.ActiveSelf)
            EndTutorial();
    }
}

/// <summary>A picture with title and text.</summary>
public sealed class GUIMainTutorialDialogPanel : GUIMainTutorialBasePanel
{
    [FromTemplate] private UILabel m_labelTitle = null!;
    [FromTemplate] private UILabel m_labelDesc = null!;
    [FromTemplate] private UITexture m_texContent = null!;

    protected override void Show(TutorialMeta step)
    {
        m_labelTitle.Text = step.Title;
        m_labelDesc.Text = step.Desc;
        m_texContent.MainTexture = Assets.Load<Texture2D>($"Design/Interface/UITexture/TutorialTex/{step.TextureName}.png");
    }

    private void OnClick() => EndTutorial();
}

/// <summary>Darkens all but one control and points at it. The step ends with a click on that control.</summary>
public sealed class GUIMainTutorialMaskPanel : GUIMainTutorialBasePanel
{
    private const string RootPath = "UI/2D/Root/";
    /// <summary>
    /// Counts lookups, not waits: a control that never appears is looked up ten times in the loop
    /// and once after it, with ten waits of 500 ms, about five seconds.
    /// </summary>
    private const int Searches = 11;
    private const float AboveMask = -719;

    private static readonly Vector3 arrowOffset = new(44, 0, 0);

    [FromTemplate] private Transform arrowGo = null!;

    // Takes the control's place in the world, so that the control needn't be laid out anew.
    [FromTemplate] private Transform m_holder = null!;

    /// <summary>
    /// The control itself, not a duplicate; null unless one is lifted. The two fields below count
    /// only while it is set.
    /// </summary>
    private SceneObject? copy;
    private Transform goParent = null!;
    private Vector3 preCenter;

    public override void Deactivate()
    {
        PutBack();
        base.Deactivate();
    }

    protected override void Show(TutorialMeta step)
    {
        arrowGo.SceneObject.SetActive(false);
        StartRoutine(PointAt(step));
    }

    /// <summary>The window may be resized meanwhile.</summary>
    protected override void OnLateUpdate()
    {
        if (copy != null)
            m_holder.Position = goParent.Position;
    }

    private IEnumerator PointAt(TutorialMeta step)
    {
        var path = RootPath + step.GoPath.Trim();
        for (var search = 1; search < Searches && SceneObject.Find(path) == null; search++)
            yield return Yielders.ForMilliseconds500;
        if (SceneObject.Find(path).IsAlive(out var control))
        {
            Lift(control, step);
            yield break;
        }
        // A missing control ends the step, so that the guide goes on instead of waiting for a
        // click that can't come.
        SCDebug.Error($"path = {step.GoPath} id = {step.Id}");
        EndTutorial();
    }

    private void Lift(SceneObject control, TutorialMeta step)
    {
        var collider = control.GetComponent<BoxCollider>()!;
        (copy, goParent, preCenter) = (control, control.Transform.Parent!, collider.Center);
        // The holder stands where the parent stood, and false keeps the control's local position,
        // so the control stays in its place.
        m_holder.Position = goParent.Position;
        control.Transform.SetParent(m_holder, false);
        collider.Center = preCenter with { Z = AboveMask };
        // With the control at (100, 50, 0) and a step offset of (0, 20, 0) the arrow comes to
        // (144, 70, 0).
        arrowGo.LocalPosition = control.Transform.LocalPosition + step.arrowPosition + arrowOffset;
        arrowGo.LocalEulerAngles = step.arrowRotation;
        arrowGo.SceneObject.SetActive(true);
        PointerListener.Of(control).Press += OnPressHole;
    }

    /// <summary>The release comes before the click, whose work may well hide the guide.</summary>
    private void OnPressHole(SceneObject control, bool isDown)
    {
        // Letting go anywhere but on the control leaves the step open.
        if (!isDown && Pointer.Hovered == control)
            EndTutorial();
    }

    private void PutBack()
    {
        if (copy == null)
            return;
        PointerListener.Of(copy).Press -= OnPressHole;
        copy.Transform.SetParent(goParent, false);
        copy.GetComponent<BoxCollider>()!.Center = preCenter;
        copy = null;
    }
}
