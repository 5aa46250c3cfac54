using Pelvane.Gloamvale;
using Quarn;

namespace Gloamvale.Tests.Kit;

public sealed class RandomAnimationTests
{
    [Fact]
    public void EachClipHasARateOfItsOwnFromItsFirstFrameOn()
    {
        _ = new FrameLoop();
        var figure = new QuarnObject("Figure");
        var clips = figure.AddComponent(new ClipAnimation());
        var animator = figure.AddComponent(new Animator(clips));
        var rates = new HashSet<float>();
        clips.Add("Sway", 1, _ => rates.Add((float)animator.GetParameter("rate")!));
        animator.AddTrigger("Sway", "Sway");
        animator.AddParameter("rate", -1f);
        figure.AddComponent(new RandomAnimationBehaviour(animator));

        for (var i = 0; i < 5; i++)
        {
            animator.SetTrigger("Sway");
        }

        Assert.True(rates.Count > 1);
        Assert.All(rates, static rate => Assert.InRange(rate, 0, 1));
    }
}
