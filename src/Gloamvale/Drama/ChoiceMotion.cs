using GeneratedCommon.Tasks;
using Pelvane.Drama;
using Pelvane.Drama.Views.Quarn;
using PvCommon;

namespace Pelvane.Gloamvale;

/// <summary>Lets a choice appear, and go before the one that the reader has made.</summary>
internal sealed class ChoiceMotion(CanvasGroup group) : ElementStateGroup
{
    private const float Seconds = 0.15f;

    protected override void OnStateChanged(string state)
    {
        base.OnStateChanged(state);
        group.FadeAsync(state == InstructionWaitReaction.Unselected ? 0 : 1, Seconds).FireAndForget();
    }
}
