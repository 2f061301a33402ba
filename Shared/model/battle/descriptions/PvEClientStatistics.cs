/*
 * Carries the outcome of a mission as plain data, with credits and experience split into their
 * parts. Nothing is worked out here: whoever fills it sets the parts and the final figures alike.
 * BattleTime and TimeCoefficient are text, unlike Duration, which is a number.
 */
namespace com.stonecrow.vyr.entities.battle.descriptions;

public partial class PvEClientStatistics : StoneCrowSerializable
{
    public int Award { get; set; }
    public int BaseExperience { get; set; }
    public string BattleTime { get; set; }
    public int BestResults { get; set; }
    public int CommandsSent { get; set; }
    public int Credits { get; set; }
    public int CreditsDifficulty { get; set; }
    public int CreditsPrevious { get; set; }
    public int CreditsStars { get; set; }
    public int DiffExperience { get; set; }
    public sbyte Difficulty { get; set; }
    public int Duration { get; set; }
    public int Exp { get; set; }
    public int ExperienceTime { get; set; }
    public bool[] Objectives { get; set; }
    public int Stars { get; set; }
    public int StarsCoefficient { get; set; }
    public int StarsExperience { get; set; }
    public int ThreeStarsExperience { get; set; }
    public string TimeCoefficient { get; set; }
    public bool Win { get; set; }
}
