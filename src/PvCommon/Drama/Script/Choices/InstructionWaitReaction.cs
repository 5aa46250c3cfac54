using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Waits for a tap or, with items, for a choice among them. An item whose element isn't on the stage isn't offered.</summary>
public sealed record InstructionWaitReaction(params IReadOnlyList<SelectionItem> Items) : Instruction
{
    /// <summary>The state of all choices while the reader thinks.</summary>
    public const string Selection = "Selection ";

    /// <summary>The state of the choice that the reader has made.</summary>
    public const string Selected = "Selected";

    /// <summary>The state of the other choices then.</summary>
    public const string Unselected = "Unselected";

    /// <summary>Under which the player's memory keeps the answer; null for a choice that isn't remembered.</summary>
    public int? Id { get; init; }

    protected internal override async Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        if (Items.CountBy(static item => item.ElementName).FirstOrDefault(static name => name.Value > 1).Key is { } repeated)
        {
            throw new ArgumentException($"A choice offers \"{repeated}\" twice.", nameof(Items));
        }

        var choices = Items.Select(item => context.GetElement<Element>(item.ElementName)).OfType<Element>().ToList();
        await Task.WhenAll(choices.Select(choice => ShowAsync(choice, Selection)));
        if (await player.WaitReactionAsync(choices, ct) is not { } chosen || !choices.Contains(chosen))
        {
            return;
        }

        // The script may have removed the element while the reader thought.
        var answer = Items.FirstOrDefault(item => context.GetElement<Element>(item.ElementName) == chosen);
        await Task.WhenAll([ShowAsync(chosen, Selected), .. choices.Except([chosen]).Select(choice => ShowAsync(choice, Unselected))]);
        if (Id is { } id && answer is not null)
        {
            player.DramaSelectionStateHolder?.Select(id, answer.Id);
        }

        if (answer is SelectionItemLoadProcedure way)
        {
            context.SelectedProcedureName = way.ProcedureName;
        }

        Task ShowAsync(Element choice, string state) => player.GoToStateAsync(choice, state, null, ct);
    }
}
