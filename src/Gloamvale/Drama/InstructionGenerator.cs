using GeneratedCommon.Drama;
using Pelvane.Drama;
using Pelvane.Drama.Generator;
using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Gloamvale;

/// <summary>
/// Lays out the game's stage, with a window below, three places for actors above it and choices over them, and translates what
/// happens there. What a section changes stays for the next ones.
/// </summary>
internal sealed partial class InstructionGenerator
{
    // The portraits reach a little behind the window.
    private const int HiddenPortraitHeight = 38;
    private const int ChoiceHeight = 92;
    private const int ChoiceSpace = 24;

    private static readonly Color Cream = new(0xFF, 0xF4, 0xDC);

    private readonly GameSettingMasterDrama _setting;
    private readonly InstructionBuildingContext _context;
    private readonly ConceptualCaptionedMessageWindow _messageWindow;
    private readonly Dictionary<PortraitAlignment, ConceptualPortrait> _portraits;
    private readonly ConceptualBranch _branch;
    private readonly ConceptualNarration _narration;

    public InstructionGenerator(int width, int height, GameSettingMasterDrama setting)
    {
        _setting = setting;
        _context = new InstructionBuildingContext(width, height);
        _context.AddInstruction(new InstructionBackgroundColor(new Color(0, 0, 0, 0)), new InstructionBackgroundImageOpacity(0));
        var windowTop = height - (int)(height * 0.3);
        _messageWindow = new ConceptualCaptionedMessageWindow("MessageWindow", _context, new Rectangle(0, windowTop, width, height - windowTop));

        var (portraitWidth, portraitHeight) = (width / 2, (int)(height * 0.3333));
        _portraits = Enum.GetValues<PortraitAlignment>().ToDictionary(alignment => alignment, alignment =>
        {
            var x = alignment switch
            {
                PortraitAlignment.Left => 0,
                PortraitAlignment.Center => (width - portraitWidth) / 2,
                _ => width - portraitWidth,
            };
            var place = new Rectangle(x, windowTop - portraitHeight + HiddenPortraitHeight, portraitWidth, portraitHeight);
            return new ConceptualPortrait($"{alignment}Portrait", _context, place, alignment);
        });
        _branch = new ConceptualBranch("Branch", _context, new Rectangle(0, 0, width, windowTop))
        {
            ItemWidth = width * 4 / 5,
            ItemHeight = ChoiceHeight,
            Space = ChoiceSpace,
            BackgroundImage = DramaTemplates.Choice,
            TextColor = Cream,
            FontSize = GetFontSize(null),
        };
        _narration = new ConceptualNarration("Narration", _context);

        _messageWindow.SetTextColor(Cream);
        _messageWindow.SetBackground(DramaTemplates.MessageWindow, Color.White);
        _messageWindow.SetCaptionFont(GetFontSize(null));
        _messageWindow.SetCaptionTextColor(Cream);
        _messageWindow.SetCaptionBackground(DramaTemplates.NamePlate, Color.White);
        _narration.SetFont(GetFontSize(null));
        _narration.SetTextColor(Cream);
        _narration.SetTextAlignment(HorizontalAlignment.Center, VerticalAlignment.Center);
        InitializationInstruction = _context.Build();
    }

    /// <summary>Puts the empty stage in place.</summary>
    public Instruction InitializationInstruction { get; }

    /// <summary>All actions of a section and what is said start together.</summary>
    public Instruction Generate(DramaSection section)
    {
        foreach (var action in section.Actions ?? [])
        {
            Add(action);
            _context.Submit();
        }

        if (section.TalkActor is { } talk)
        {
            Add(talk);
        }

        return _context.Build();
    }

    private void Add(DramaTalk talk)
    {
        if (talk.Alignment is { } speaker)
        {
            foreach (var (alignment, portrait) in _portraits)
            {
                if (alignment == speaker)
                {
                    portrait.Focus();
                }
                else
                {
                    portrait.Unfocus();
                }
            }
        }

        foreach (var message in talk.Messages)
        {
            _messageWindow.SetFont(GetFontSize(message.FontSize));
            if (message.DramaMessageAnchor is { } anchor)
            {
                _messageWindow.SetTextAlignment(anchor.ToHorizontalAlignment(), anchor.ToVerticalAlignment());
            }

            _messageWindow.Show(talk.Name, message.Message, ToMilliseconds(message.WaitDuration ?? _setting.DefaultMessageWaitDuration), message.VoiceName);
        }
    }

    private int GetFontSize(FontSizeType? type) => _setting.FontSizeSetting.GetFontSize(type ?? _setting.DefaultFontSize);

    private static int ToMilliseconds(double seconds) => (int)(seconds * 1000);
}
