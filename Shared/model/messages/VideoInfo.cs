/*
 * Serializable record about an uploaded video, not a message. Expiration and UnshelfTime are ints,
 * not DateTime values.
 */
namespace com.stonecrow.vyr.messages;

public partial class VideoInfo : StoneCrowSerializable
{
    public int Expiration { get; set; }
    public int Play_times { get; set; }
    public int Reward_times { get; set; }
    public int UnshelfTime { get; set; }
    public int UploaderProfileId { get; set; }
    public string VideoName { get; set; }
}
