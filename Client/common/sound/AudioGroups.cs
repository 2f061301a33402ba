/*
 * Plays one configured sound at a given place. Create does so at the object's own position if the
 * template wants that, and other code can call Play with any position. The id is the template's
 * text or else the name of the chosen group, and AudioHelper plays it with or without the shared
 * limit.
 */
namespace com.stonecrow.vyr.sounds;

/// <summary>The sound of an effect, heard from its place.</summary>
public sealed class AudioGroups : SceneComponent, IReusable
{
    /// <summary>
    /// No member has the value 0, so a field that was never set turns into the text "0" and not
    /// into a sound's name.
    /// </summary>
    public enum SoundGroups
    {
        ItemFireRifle1 = 1, ItemFireRifle2 = 2, ItemFireSlug1 = 3, ItemFireFlame1 = 4, ItemFireMachine1 = 5,
        ItemFireMachine2 = 6, ItemFireMachine3 = 7, ItemFireMachine4 = 8, ItemFireMachine5 = 9, ItemFireMissile1 = 10,
        ItemFireMissile2 = 11, ItemFireMissile3 = 12, ItemFireMissile4 = 13, ItemFireMissile5 = 14, ItemFireGun1 = 15,
        ItemFireGun2 = 16, ItemFireGun3 = 17, ItemFireGun4 = 18, ItemFireGun5 = 19, ItemFireBomb1 = 20, ItemFireTorpedo1 = 21,
        ItemFireSniper1 = 22, ItemFireGun6 = 23, ItemFireGun7 = 24, ItemFireMissile6 = 25, ItemFireMissile7 = 26,
        ItemFireSpace = 27, ItemFireLauncher = 28, ItemFireLauncher2 = 29, ItemBoomBldMed = 40, ItemBoomBldBig = 41,
        ItemBoomVehMed = 42, ItemBoomVehBig = 43, ItemBoomWaterSplash = 44, ItemBoomNavBig = 45, ItemBoomSmall1g = 50,
        ItemBoomSmall1w = 51, ItemBoomSmall2g = 52, ItemBoomSmall3g = 53, ItemBoomMed1g = 54, ItemBoomMed1a = 55,
        ItemBoomMed1w = 56, ItemBoomBig1g = 57, ItemBoomBig1w = 58, ItemBoomBig2g = 59, ItemBoomBig2w = 60, ItemBoomNuke = 70,
        ItemBoomSpace = 75, ItemBuildingEffectPss = 80, ItemIntContainer = 180, ItemIntPumpkinBad = 181,
        ItemIntPumpkinGood = 182, ItemIntNY = 183,
    }

    [FromTemplate] private SoundGroups m_soundGroups;
    [FromTemplate] private string m_soundName = "";
    [FromTemplate] private bool m_limited = true;
    [FromTemplate] private bool m_playOnAwake = true;
    [FromTemplate] private bool m_playOnlyVisible = true;

    public void Create()
    {
        if (m_playOnAwake)
            Play(Transform.Position);
    }

    /// <summary>
    /// Nothing is stopped here, so a sound that has begun is not cut off by its effect's end.
    /// </summary>
    public void Destroy()
    {
    }

    public void Play(Vector3 position)
    {
        // A disabled component is silent even when Play is called directly. The fog is checked at
        // the position passed in, which need not be the object's own.
        if (!Enabled || m_playOnlyVisible && !AnimationHelper.IsFogVisible(position, true))
            return;
        // The group's name is worked out once and kept, so a change of the group after the first
        // play has no effect.
        if (m_soundName == "")
            m_soundName = m_soundGroups.ToString();
        // A limited sound takes one of the places counted by AudioHelper and is dropped when they
        // are full or while a battle catches up; the other kind only minds the player's switch.
        if (m_limited)
            AudioHelper.PlayLimitedSound(m_soundName, position);
        else
            AudioHelper.PlaySound(m_soundName, position);
    }
}
