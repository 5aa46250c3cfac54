using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Waits for a tap or, with items, for a choice among them.</summary>
public sealed record InstructionWaitReaction(params IReadOnlyList<SelectionItem> Items) : Instruction
{
    /// <summary>The state of all choices while the reader thinks.</summary>
    public const string Selection = "Selection ";

    /// <summary>The state of the choice that the reader has made.</summary>
    public const string Selected = "Selected";

    /// <summary>The state of the other choices then.</summary>
    public const string Unselected = "Unselected";

    protected internal override async Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var choices = Items.Select(item => context.GetElement<Element>(item.ElementName)).ToList();
        await ShowAsync(static _ => Selection);
        var chosen = await player.WaitReactionAsync(choices, ct);
        if (chosen is null || choices.IndexOf(chosen) is not (>= 0 and var index))
        {
            return;
        }

        context.SelectedProcedureName = Items[index].ProcedureName;
        await ShowAsync(choice => choice == chosen ? Selected : Unselected);

        Task ShowAsync(Func<Element, string> getState) =>
            Task.WhenAll(choices.Select(choice => player.ElementStateManager.GoToStateAsync(choice, getState(choice))).ToList());
    }
}
