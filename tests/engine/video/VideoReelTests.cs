namespace Salon.Engine.Tests.Video;

public class VideoReelTests
{
    const int Picture = VideoReel.Rate / VideoReel.PicturesASecond;

    /// The decoder refills the reel every tenth of a second.
    [Fact]
    public void A_video_without_sound_plays_at_the_right_speed()
    {
        var reel = new VideoReel(1, 1);
        var added = 0;
        for (var frames = 0; frames < 10 * VideoReel.Rate; frames += 480)
        {
            var seen = (long)(reel.Time * VideoReel.Rate) / Picture + (frames > 0 ? 1 : 0);
            while (frames % 4800 == 0 && added < seen + 8)
            {
                reel.Add(reel.Blank());
                added++;
            }
            reel.Mix([], 480);
        }
        Assert.Equal(10, reel.Time, 0.1);
    }

    [Fact]
    public void A_video_waits_for_a_late_sound_track()
    {
        var reel = new VideoReel(1, 1);
        reel.Add(reel.Blank());
        reel.Add(new float[2 * 4800]);
        for (var i = 0; i < 100; i++)
            reel.Mix([], 480);
        Assert.Equal(0.1, reel.Time, 0.001);
    }
}
