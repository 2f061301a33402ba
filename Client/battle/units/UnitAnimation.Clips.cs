/*
 * Holds the clips of a model, set from its template, for the playing half of the class to choose
 * from. Initiate gives them their wrap mode, layer and blending, and the Play methods pick one by
 * action and mode. A clip may be null, so a new one has to be added to Initiate's tuning and to a
 * Play method that copes with its absence.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

// A model has the clips of these names that it needs.
public partial class UnitAnimation
{
    /// <summary>
    /// The field: target puts the attribute on the backing field and not on the property. Optional
    /// lets a model go without the clip.
    /// </summary>
    [field: FromTemplate(Optional = true)] public Clip? ClipTraining { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipBirth { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipIdle1 { get; set; }
    /// <summary>
    /// ClipIdle2 to ClipIdle4 are interchangeable: PlayIdle2 draws one at random, and a single one
    /// is enough for IsHaveClipIdle2.
    /// </summary>
    [field: FromTemplate(Optional = true)] public Clip? ClipIdle2 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipIdle3 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipIdle4 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipMove { get; set; }
    /// <summary>
    /// Clamped at its end, so the pose holds until PlayJumpFinish starts ClipJumpDown.
    /// </summary>
    [field: FromTemplate(Optional = true)] public Clip? ClipJumpUp { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipJumpDown { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipMineLay { get; set; }
    /// <summary>
    /// The number is the weapon index plus one: weapon 0 plays ClipShoot1, weapon 1 plays
    /// ClipShoot2.
    /// </summary>
    [field: FromTemplate(Optional = true)] public Clip? ClipShoot1 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipShoot2 { get; set; }
    /// <summary>
    /// Also used for damage types that have no death clips of their own.
    /// </summary>
    [field: FromTemplate(Optional = true)] public Clip? ClipDieBullet1 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipDieBullet2 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipDieBullet3 { get; set; }
    /// <summary>
    /// Serves Shell, Rocket and Mine alike.
    /// </summary>
    [field: FromTemplate(Optional = true)] public Clip? ClipDieExplosion1 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipDieExplosion2 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipDieExplosion3 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipDieFire1 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipDieFire2 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipDieFire3 { get; set; }
    /// <summary>
    /// Leads into ClipSpecialIdle1, as ClipSpecialFrom leads back to ClipIdle1.
    /// </summary>
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialTo { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialFrom { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialIdle1 { get; set; }
    /// <summary>
    /// Special mode has two variants to draw from, not three.
    /// </summary>
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialIdle2 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialIdle3 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialMove { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialShoot1 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialShoot2 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialDieBullet1 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialDieBullet2 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialDieBullet3 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialDieExplosion1 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialDieExplosion2 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialDieExplosion3 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialDieFire1 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialDieFire2 { get; set; }
    [field: FromTemplate(Optional = true)] public Clip? ClipSpecialDieFire3 { get; set; }
}
