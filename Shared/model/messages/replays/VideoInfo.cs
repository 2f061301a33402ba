/*
 * Describes one battle video: its name, counters, time values as plain ints and uploader's profile
 * id.
 */
namespace com.stonecrow.vyr.messages;

public partial class VideoInfo : PlainRecord
{
    public string VideoName { get; set; }
    public int Reward_times { get; set; }
    public int Play_times { get; set; }
    public int Expiration { get; set; }
    public int UnshelfTime { get; set; }
    public int UploaderProfileId { get; set; }
}
