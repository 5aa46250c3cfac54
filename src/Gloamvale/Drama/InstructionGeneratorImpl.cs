using Pelvane.Drama.Generator;
using Color = Pelvane.Drama.ViewModels.Color;

namespace Pelvane.Gloamvale;

/// <summary>Translates the sections of the tables for the game's stage.</summary>
public sealed partial class InstructionGeneratorImpl(int width, int height, GameSettingMasterDrama setting)
    : InstructionGenerator<DramaSection, InstructionBuildingContextImpl>(width, height)
{
    private static readonly Color Cream = new(0xFF, 0xF4, 0xDC);

    protected override InstructionBuildingContextImpl CreateInstructionBuildingContext() => new(Width, Height);

    protected override void Initialize(InstructionBuildingContextImpl context)
    {
        var window = context.MessageWindow;
        window.SetFont(GetFontSize(null));
        window.SetTextColor(Cream);
        window.SetBackground(DramaTemplates.MessageWindow, Color.White);
        window.SetCaptionFont(GetFontSize(null));
        window.SetCaptionTextColor(Cream);
        window.SetCaptionBackground(DramaTemplates.NamePlate, Color.White);
        context.Narration.SetFont(GetFontSize(null));
        context.Narration.SetTextColor(Cream);
    }

    /// <summary>All actions of a section and what is said start together.</summary>
    protected override void Generate(DramaSection source, InstructionBuildingContextImpl context)
    {
        foreach (var action in source.Actions ?? [])
        {
            Add(action);
            context.Submit();
        }

        if (source.TalkActor is { } talk)
        {
            Add(talk);
            context.Submit();
        }
    }

    private void Add(DramaTalk talk)
    {
        if (talk.Alignment is { } speaker)
        {
            Context.Focus(speaker);
        }

        var window = Context.MessageWindow;
        foreach (var message in talk.Messages)
        {
            window.SetFont(GetFontSize(message.FontSize));
            if (message.DramaMessageAnchor is { } anchor)
            {
                window.SetTextAlignment(anchor.ToHorizontalAlignment(), anchor.ToVerticalAlignment());
            }

            Context.Say(talk.Name, message.Message, message.GetMessageDuration(setting.DefaultMessageWaitDuration), message.VoiceName);
        }
    }

    private int GetFontSize(FontSizeType? type) => setting.FontSizeSetting.GetFontSize(type ?? setting.DefaultFontSize);
}
