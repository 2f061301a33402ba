namespace com.stonecrow.vyr.gui;

/// <summary>The stars of a rank: a row of slots, or one star and a number where there would be too many.</summary>
public class StarManager : SceneComponent
{
    /// <summary>Stands for the star beside the number where a slot is asked for.</summary>
    public const int NumberStarIndex = -1;

    private const int MostInRow = 5;

    [FromTemplate] private StarEffect[] Stars = [];
    [FromTemplate] private UIGrid mGrid = null!;
    [FromTemplate] private SceneObject NumberStarContainer = null!;
    [FromTemplate] private StarEffect NumberStar = null!;
    [FromTemplate] private UILabel Number = null!;

    public int MaxStar { get; private set; }

    public int CurStar { get; private set; }

    public void SetStars(int maxStar, int curStar)
    {
        SCDebug.Assert(maxStar > 0 && curStar >= 0);
        (MaxStar, CurStar) = (maxStar, curStar);
        mGrid.SetActive(maxStar <= MostInRow);
        NumberStarContainer.SetActive(maxStar > MostInRow);
        if (maxStar > MostInRow)
        {
            Number.Text = ConvertUtils.IntToStr(curStar);
            NumberStar.SetOn();
            return;
        }
        foreach (var (index, star) in Stars.Index())
        {
            star.SetActive(index < maxStar);
            star.SetOn(index < curStar);
        }
        mGrid.Reposition();
    }

    /// <param name="index">Counted from 1, or <see cref="NumberStarIndex"/>.</param>
    public void PlayStarChange(int index, bool on) => (index < 0 ? NumberStar : Stars[index - 1]).Play(on);
}

/// <summary>One star, which lights up in a burst or fades out.</summary>
public class StarEffect : SceneComponent
{
    private const float BurstSeconds = 0.3f;

    [FromTemplate] private UISprite mStar = null!;
    [FromTemplate] private Tween mTweenAlpha = null!;
    [FromTemplate(Optional = true)] private SceneObject? mParticleRoot;

    public void SetOn(bool isOn = true)
    {
        StopAllRoutines();
        mTweenAlpha.Enabled = false;
        mStar.Alpha = isOn ? 1 : 0;
    }

    public void Play(bool isForward)
    {
        SetOn(!isForward);
        if (!SceneObject.ActiveInHierarchy)
            SetOn(isForward);
        else if (isForward)
            StartRoutine(LightUp());
        else
        {
            mTweenAlpha.ResetToBeginning();
            mTweenAlpha.Play();
        }
    }

    private IEnumerator LightUp()
    {
        if (mParticleRoot != null)
            AnimController.PlayParticles(mParticleRoot.GetComponentsInChildren<ParticleEmitter>(true));
        yield return Yielders.ForSeconds(BurstSeconds);
        mStar.Alpha = 1;
    }
}
